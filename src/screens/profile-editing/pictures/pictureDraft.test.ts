import type { ProfilePictureWithResult } from '#/transformers/profile/profileMedia';
import { mergeResults, toChange } from './pictureDraft';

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

it('deletes what was deleted here, and nothing that came from elsewhere meanwhile', () => {
  const change = toChange([picture('b'), picture('a', true), picture('c')]);
  expect(change(['a', 'b', 'c', 'from another phone'])).toEqual(['b', 'c', 'from another phone']);
});
