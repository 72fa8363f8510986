import type { ProfilePictureWithResult } from './profileMedia';

type Pictures = readonly ProfilePictureWithResult[];

export const remainingOf = (pictures: Pictures) => pictures.filter(({ markedAsDeleted }) => !markedAsDeleted);

/** The backend's current list, in the order and with the marks that the person has set here. */
export function mergeResults(draft: Pictures, results: Pictures): ProfilePictureWithResult[] {
  const known = draft.flatMap(({ url, markedAsDeleted }) => {
    const result = results.find((candidate) => candidate.url === url);
    return result ? [{ ...result, markedAsDeleted }] : [];
  });
  return results
    .filter(({ url }) => !draft.some((picture) => picture.url === url))
    .reduce((pictures, result) => pictures.toSpliced(results.indexOf(result), 0, result), known);
}
