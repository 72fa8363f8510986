/** A shortcut reaches the app as a link of its own kind: `oblune://shortcut/submit-feedback`. */
const PREFIX = 'oblune://shortcut/';

export const isShortcutLink = (url: string) => url.startsWith(PREFIX);

export const readShortcut = (url: string | null) =>
  url && isShortcutLink(url) ? url.slice(PREFIX.length) : null;
