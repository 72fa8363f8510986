import { requestedBy } from './requestedBy';
import type { DetailedFriend, SuggestedProfile } from './types';

export const transformSuggestedProfileToDetailedFriend = (profile: SuggestedProfile): DetailedFriend => ({
  profileId: profile.profileId,
  displayName: profile.name,
  picture: profile.picture ?? null,
  avatarColourMix: profile.avatarColourMix,
  chatChannels: profile.chatChannels,
  lastSeen: '',
  friendshipStatus: profile.friendshipStatus,
  requestedBy: requestedBy('other', profile.friendshipStatus),
  isOnline: profile.isOnline,
  age: profile.age,
  location: profile.location,
  musicScore: profile.musicScore,
  formattedMusicScore: profile.formattedMusicScore,
  hasMusicScore: profile.hasMusicScore,
  unlocked: true,
});
