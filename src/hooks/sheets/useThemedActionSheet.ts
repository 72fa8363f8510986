import { actionSheet } from '#/platform/dialogs';

interface ThemedActionSheetOptions {
  title?: string;
  options: string[];
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number | number[];
}

/** The callback gets the chosen option's place, or nothing when the sheet was dismissed. */
function showActionSheetWithOptions(
  { title, options, cancelButtonIndex, destructiveButtonIndex }: ThemedActionSheetOptions,
  onChoose: (index?: number) => void | Promise<void>,
) {
  void actionSheet({
    title,
    options,
    cancelIndex: cancelButtonIndex,
    destructiveIndexes: destructiveButtonIndex === undefined ? [] : [destructiveButtonIndex].flat(),
  }).then((index) => onChoose(index ?? undefined));
}

export const useThemedActionSheet = () => ({ showActionSheetWithOptions });
