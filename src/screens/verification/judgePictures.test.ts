import type { ProfilePictureWithResult } from '#/transformers/profile/profileMedia';
import { judgePictures } from './judgePictures';

const picture = (fields: Partial<ProfilePictureWithResult>): ProfilePictureWithResult => ({
  url: 'a',
  status: 'APPROVED',
  markedAsDeleted: false,
  ...fields,
});

it.each<[Partial<ProfilePictureWithResult>, (string | undefined)[]]>([
  [{}, [undefined]],
  [{ markedAsDeleted: true }, []],
  [{ failureReason: 'NSFW' }, ['NSFW']],
  [{ failureReason: 'NSFW', warningReason: 'MULTIPLE_PEOPLE' }, ['MULTIPLE_PEOPLE']],
  [{ warningReason: 'NO_FACE' }, ['NO_FACE']],
  [{ warningReason: 'LOW_LIGHTING' }, [undefined]],
])('judges %o', (fields, failureReasons) => {
  expect(judgePictures([picture(fields)]).map(({ failureReason }) => failureReason)).toEqual(failureReasons);
});
