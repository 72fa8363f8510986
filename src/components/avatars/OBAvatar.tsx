import { Avatar } from './Avatar';

/** Falls back to the letter when the picture fails, as every avatar does. */
export const OBAvatar = { HandledError: Avatar };
