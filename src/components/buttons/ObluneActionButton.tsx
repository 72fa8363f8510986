import { BaseButton, type ButtonProps } from './BaseButton';

export const OBLUNE_ACTION_BUTTON_SIZE = 48;

const shape = { height: OBLUNE_ACTION_BUTTON_SIZE, borderRadius: 36, paddingHorizontal: 24 };

/** The large button for a screen's main action. */
export const ObluneActionButton = (props: ButtonProps) => (
  <BaseButton {...props} variant="14BoldParagraph" shape={shape} />
);
