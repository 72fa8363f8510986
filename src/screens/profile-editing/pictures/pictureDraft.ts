import type { ProfilePictureWithResult } from '#/transformers/profile/profileMedia';

type Pictures = readonly ProfilePictureWithResult[];

export const urlsOf = (pictures: Pictures) => pictures.map(({ url }) => url);

export const remainingOf = (pictures: Pictures) => pictures.filter(({ markedAsDeleted }) => !markedAsDeleted);

/** The backend's current list, in the order and with the marks that the person has set here. */
export function mergeResults(draft: Pictures, results: Pictures): ProfilePictureWithResult[] {
  const known = draft.flatMap(({ url, markedAsDeleted }) => {
    const result = results.find((candidate) => candidate.url === url);
    return result ? [{ ...result, markedAsDeleted }] : [];
  });
  return [...known, ...results.filter(({ url }) => !draft.some((picture) => picture.url === url))];
}

/** The draft as a change to the backend's list: pictures added there since are kept, after the others. */
export function toChange(draft: Pictures, order = urlsOf(remainingOf(draft))) {
  const decided = new Set([...order, ...urlsOf(draft)]);
  return (stored: string[]) => [...order, ...stored.filter((url) => !decided.has(url))];
}
