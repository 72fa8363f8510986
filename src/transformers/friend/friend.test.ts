import { transformSuggestedProfileToDetailedFriend } from './transformSuggestedProfileToDetailedFriend';
import type { SuggestedProfile } from './types';

it('makes a suggested person a friend in waiting', () => {
  const person = { profileId: 3, name: 'Ada', handle: 'ada', musicScore: 0.5 } as SuggestedProfile;
  expect(transformSuggestedProfileToDetailedFriend(person)).toMatchObject({
    profileId: 3,
    displayName: 'Ada',
    picture: null,
    musicScore: 0.5,
    lastSeen: '',
    unlocked: true,
  });
});
