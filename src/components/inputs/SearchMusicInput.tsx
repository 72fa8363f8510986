import { Icon } from '#/components/icons/Icon';
import { useTextInputAutoFocusOnTransitionEnd } from '#/hooks/inputs/useTextInputAutoFocusOnTransitionEnd';
import { Color } from '#/theme/Color';
import { CancelableTextInput, type CancelableTextInputProps } from './CancelableTextInput';
import type { ObluneTextInputHandle } from './ObluneTextInput';

interface Props extends Omit<CancelableTextInputProps, 'inputRef' | 'leadingIcon' | 'clearable'> {
  value: string;
  onChangeText(text: string): void;
  /** Takes the focus once the screen has settled. */
  shouldAutoFocus?: boolean;
}

/** The field of sheets in which something is searched for. */
export function SearchMusicInput({ shouldAutoFocus = false, ...props }: Props) {
  const { inputRef } = useTextInputAutoFocusOnTransitionEnd<ObluneTextInputHandle>();
  return (
    <CancelableTextInput
      clearable
      leavesWhenCleared={!props.cancelLabel}
      autoCapitalize="none"
      leadingIcon={<Icon name="search" size={20} color={Color.WHITE_50} />}
      {...props}
      inputRef={shouldAutoFocus ? inputRef : undefined}
    />
  );
}
