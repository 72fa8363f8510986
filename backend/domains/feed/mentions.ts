/** How a text names somebody: by their profile, with the username that they had then. */
export const MENTION = /=\[(\d+):([^\]]*)\]/g;

export const mentionedIn = (text: string) => [
  ...new Set([...text.matchAll(MENTION)].map(([, id]) => Number(id))),
];

export const asRead = (text: string) => text.replace(MENTION, '=$2');
