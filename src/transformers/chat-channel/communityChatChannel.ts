import type {
  ChatChannelType,
  ChatroomJoinConditionType,
  ChatroomMemberRequestStatus,
  CommunityChatChannelDetailFragment,
  LogicalCombinator,
} from '#/api/oblune/graphql/generated';
import { readEach } from '#/transformers/readEach';

interface JoinConditionItem {
  value: string;
  text: string;
  picture: string | null;
  satisfied: boolean;
}

export interface JoinConditionGroup {
  id: string;
  type: ChatroomJoinConditionType;
  combinator: LogicalCombinator | null;
  items: JoinConditionItem[];
  satisfied: boolean;
}

export interface CommunityChatChannel {
  chatChannelId: number | null;
  chatChannelType: ChatChannelType;
  externalChannelId: string;
  name: string;
  description: string | null;
  picture: string | null;
  visibility: 'public' | 'private';
  tagColour: string;
  joined: boolean;
  joinRequestStatus: ChatroomMemberRequestStatus | null;
  memberCount: number | null;
  conditions: { satisfied: boolean; groups: JoinConditionGroup[] } | null;
  artistProfiles: {
    profileId: number;
    displayName: string;
    picture: string | null;
    avatarColourMix: number;
  }[];
}

export function transformCommunityChatChannelDetailToCommunityChatChannel(
  channel: CommunityChatChannelDetailFragment,
): CommunityChatChannel {
  const { conditions } = channel;
  return {
    chatChannelId: channel.chatChannelId ?? null,
    chatChannelType: channel.chatChannelType,
    externalChannelId: channel.externalChannelId,
    name: channel.name,
    description: channel.description ?? null,
    picture: channel.picture ?? null,
    visibility: channel.isPubliclyVisible ? 'public' : 'private',
    tagColour: channel.tagColour,
    joined: channel.joined,
    joinRequestStatus: channel.joinRequestStatus ?? null,
    memberCount: channel.memberCount ?? null,
    conditions: conditions
      ? { satisfied: conditions.satisfied, groups: readEach(conditions.groups, transformConditionGroup) }
      : null,
    artistProfiles: readEach(
      channel.artistProfiles ?? [],
      ({ profileId, displayName, picture, avatarColourMix }) => ({
        profileId,
        displayName,
        picture: picture ?? null,
        avatarColourMix,
      }),
    ),
  };
}

type ConditionGroupRecord = NonNullable<CommunityChatChannelDetailFragment['conditions']>['groups'][number];

const transformConditionGroup = (group: ConditionGroupRecord): JoinConditionGroup => ({
  id: group.id,
  type: group.type,
  combinator: group.combinator ?? null,
  items: group.items.map(({ value, text, picture, satisfied }) => ({
    value,
    text,
    picture: picture ?? null,
    satisfied,
  })),
  satisfied: group.satisfied,
});
