import type { ChatChannelFragment, CommunityChatChannelDetailFragment } from '#/api/oblune/graphql/generated';
import { transformChatChannel, transformChatChannelToFragment } from './chatChannel';
import { transformCommunityChatChannelDetailToCommunityChatChannel } from './communityChatChannel';

const channelOf = (chatChannelType: string, metadata?: object | null) =>
  ({
    externalChannelId: 'x',
    name: 'X',
    joined: true,
    tagColour: '#fff',
    chatChannelType,
    metadata,
  }) as ChatChannelFragment;

it.each([
  ['ARTIST', { profile_id: 300 }, { artistProfileId: 300, avatarColourMix: 44 }],
  ['ARTIST', { profile_id: '300' }, { artistProfileId: 300, avatarColourMix: 3 }],
  [
    'ARTIST',
    { profileId: 1, avatarColourMix: null, avatar_colour_mix: 12 },
    { artistProfileId: 1, avatarColourMix: 12 },
  ],
  ['ITEM', { item_id: 5, profileId: 1 }, { itemId: 5 }],
  ['PRIVATE', { toProfileId: 1, from_profile_id: 2 }, { toProfileId: 1, fromProfileId: 2 }],
  ['COMMUNITY', { profileId: 1 }, {}],
  ['SOMETHING_NEW', null, {}],
])('reads the metadata of a channel of type %s', (type, metadata, expected) => {
  const channel = transformChatChannel(channelOf(type, metadata));
  expect(channel).toMatchObject({ chatChannelId: null, chatChannelExternalId: 'x', picture: null });
  expect(channel.metadata).toEqual(expected);
  expect(transformChatChannel(transformChatChannelToFragment(channel))).toEqual(channel);
});

const group = {
  id: 'g',
  type: 'LOCATION',
  items: [{ value: 'DE', text: 'Germany', satisfied: true }],
  satisfied: true,
};

it.each([
  [
    'bare',
    {},
    {
      visibility: 'private',
      conditions: null,
      artistProfiles: [],
      memberCount: null,
      joinRequestStatus: null,
    },
  ],
  [
    'full',
    {
      isPubliclyVisible: true,
      conditions: { satisfied: false, groups: [{ ...group, order: 1 }] },
      artistProfiles: [{ profileId: 1, displayName: 'Ada', avatarColourMix: 9 }],
    },
    {
      visibility: 'public',
      conditions: {
        satisfied: false,
        groups: [{ ...group, combinator: null, items: [{ ...group.items[0], picture: null }] }],
      },
      artistProfiles: [{ profileId: 1, displayName: 'Ada', picture: null, avatarColourMix: 9 }],
    },
  ],
])('reads a %s community channel', (_name, more, expected) => {
  const record = { ...channelOf('COMMUNITY'), ...more } as CommunityChatChannelDetailFragment;
  expect(transformCommunityChatChannelDetailToCommunityChatChannel(record)).toMatchObject(expected);
});
