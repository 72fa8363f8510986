import type { ProfilePictureWithResult } from '#/transformers/profile/profileMedia';

type Pictures = readonly ProfilePictureWithResult[];

export const urlsOf = (pictures: Pictures) => pictures.map(({ url }) => url);

export const remainingOf = (pictures: Pictures) => pictures.filter(({ markedAsDeleted }) => !markedAsDeleted);

/** What the backend says now, in the order and with the marks that the person has given here. */
export function mergeResults(draft: Pictures, results: Pictures): ProfilePictureWithResult[] {
  const known = draft.flatMap(({ url, markedAsDeleted }) => {
    const result = results.find((candidate) => candidate.url === url);
    return result ? [{ ...result, markedAsDeleted }] : [];
  });
  return [...known, ...results.filter(({ url }) => !draft.some((picture) => picture.url === url))];
}

/** The draft as a change of the list that the backend holds: what it has got since stays, behind the others. */
export function toChange(draft: Pictures, order = urlsOf(remainingOf(draft))) {
  const decided = new Set([...order, ...urlsOf(draft)]);
  return (stored: string[]) => [...order, ...stored.filter((url) => !decided.has(url))];
}
