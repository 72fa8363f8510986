import type {
  CardContextCommonChatroomFragment,
  CardMeetProfileMusicMatchFragment,
  CardMusicMeetProfileFragment,
  HomeCardSectionFragment,
} from '#/api/oblune/graphql/generated';
import { formatMusicScore, getHasMusicScore } from '#/transformers/formatting/numbers';
import { readEach } from '#/transformers/readEach';
import { getProfileColourId } from '#/utils/profileColours';
import type { HomeCardBase, PersonCard, SuggestedProfile, TaggedChatChannel } from './types';

const MAX_CHATROOMS = 3;

const transformCardContextCommonChatroom = (room: CardContextCommonChatroomFragment): TaggedChatChannel => ({
  chatChannelId: room.chatChannelId ?? null,
  chatChannelExternalId: room.externalChannelId,
  name: room.name,
  picture: room.chatChannelPicture ?? null,
  tagColour: room.tagColour,
});

/** What cards of every kind tell of a person. */
export const transformPersonCard = (
  base: HomeCardBase,
  record: CardMeetProfileMusicMatchFragment | CardMusicMeetProfileFragment,
): PersonCard => ({
  ...base,
  profileId: record.profileId,
  name: record.name,
  handle: record.handle,
  age: record.age ?? undefined,
  location: record.location ?? undefined,
  description: record.description ?? undefined,
  friendshipStatus: record.friendshipStatus ?? null,
  isOnline: record.isOnline,
  isVerified: record.isVerified,
  avatarColourMix: getProfileColourId(record.profileId),
});

const transformCardMeetProfileMusicMatch = (
  base: HomeCardBase,
  record: CardMeetProfileMusicMatchFragment,
): SuggestedProfile => ({
  ...transformPersonCard(base, record),
  picture: record.picture ?? undefined,
  chatChannels: readEach(record.musicMatchContext, (context) =>
    context.__typename === 'CardContextCommonChatroom' ? transformCardContextCommonChatroom(context) : null,
  ).slice(0, MAX_CHATROOMS),
  musicScore: record.score,
  formattedMusicScore: formatMusicScore(record.score),
  hasMusicScore: getHasMusicScore(record.score),
});

/** The people among the home page's cards who are suggested for their taste, in the backend's order. */
export function transformSuggestedProfiles(sections: readonly HomeCardSectionFragment[]): SuggestedProfile[] {
  const receivedAtISOString = new Date().toISOString();
  return readEach(sections, ({ data, explain }) =>
    data.__typename === 'CardMeetProfileMusicMatch'
      ? transformCardMeetProfileMusicMatch(
          {
            key: `${data.profileId}-${receivedAtISOString}`,
            explain: explain ?? null,
            receivedAtISOString,
          },
          data,
        )
      : null,
  );
}
