/** The borders around a checked code. */
export const CODE_CORRECT_COLOR = '#22bb33';
export const CODE_WRONG_COLOR = '#bb2124';
