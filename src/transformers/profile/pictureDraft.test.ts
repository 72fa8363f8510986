import { mergeResults } from './pictureDraft';
import type { ProfilePictureWithResult } from './profileMedia';

const picture = (url: string, markedAsDeleted = false): ProfilePictureWithResult => ({
  url,
  status: 'APPROVED',
  markedAsDeleted,
});

it('keeps the order and the marks given here when the backend answers', () => {
  const draft = [picture('b'), picture('a', true), picture('gone')];
  expect(mergeResults(draft, [picture('a'), picture('b'), picture('new')])).toEqual([
    picture('b'),
    picture('a', true),
    picture('new'),
  ]);
});

it('puts a picture back where it was whose deletion has failed', () => {
  const results = [picture('a'), picture('b'), picture('c')];
  expect(mergeResults([picture('a'), picture('c')], results)).toEqual(results);
});
