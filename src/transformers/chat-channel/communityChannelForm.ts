import {
  ChatroomJoinConditionType,
  LogicalCombinator,
  type ChatroomJoinConditionInput,
} from '#/api/oblune/graphql/generated';
import type { CommunityChatChannel } from './communityChatChannel';

export interface CommunityChatChannelFormArtist {
  /** Of the profile. */
  id: number;
  name: string;
  picture: string | null;
}

export interface ConditionItem {
  /** A country's code, or the id of an artist's profile or of a collectable item. */
  id: string;
  label: string;
  picture?: string | null;
}

export interface ConditionGroup {
  type: ChatroomJoinConditionType;
  /** Never empty. */
  items: ConditionItem[];
}

export interface CommunityChatChannelFormValues {
  name: string;
  description: string;
  image?: string;
  /** The primary artist comes first. */
  artists: CommunityChatChannelFormArtist[];
  /** Who the channel is about; stays whatever happens to the others. */
  primaryArtistId?: number;
  /** At most one group of each type. */
  conditions: ConditionGroup[];
  conditionsCombinator: LogicalCombinator;
}

export const DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM: CommunityChatChannelFormValues = {
  name: '',
  description: '',
  artists: [],
  conditions: [],
  conditionsCombinator: LogicalCombinator.AND,
};

export const MAX_CONDITION_GROUPS = 2;

export const CONDITION_ITEM_LIMITS: Readonly<Record<ChatroomJoinConditionType, number>> = {
  [ChatroomJoinConditionType.LOCATION]: 5,
  [ChatroomJoinConditionType.FOLLOW_ARTIST]: 5,
  [ChatroomJoinConditionType.COLLECT_ITEM]: 1,
};

type Change = (form: CommunityChatChannelFormValues) => CommunityChatChannelFormValues;

export const addConditionItem =
  (type: ChatroomJoinConditionType, item: ConditionItem): Change =>
  (form) => {
    const group = form.conditions.find((other) => other.type === type);
    if (!group) return { ...form, conditions: [...form.conditions, { type, items: [item] }] };
    if (group.items.some(({ id }) => id === item.id)) return form;
    const grown = { type, items: [...group.items, item] };
    return { ...form, conditions: form.conditions.map((other) => (other === group ? grown : other)) };
  };

export const removeConditionItem =
  (type: ChatroomJoinConditionType, itemId: string): Change =>
  (form) => ({
    ...form,
    conditions: form.conditions
      .map((group) =>
        group.type === type ? { type, items: group.items.filter(({ id }) => id !== itemId) } : group,
      )
      .filter(({ items }) => items.length > 0),
  });

export const toggleConditionsCombinator: Change = (form) => ({
  ...form,
  conditionsCombinator:
    form.conditionsCombinator === LogicalCombinator.AND ? LogicalCombinator.OR : LogicalCombinator.AND,
});

export const setPrimaryArtist =
  (artist: CommunityChatChannelFormArtist): Change =>
  (form) => {
    const known = form.artists.find(({ id }) => id === artist.id);
    const isKnown =
      form.primaryArtistId === artist.id && known?.name === artist.name && known.picture === artist.picture;
    if (isKnown) return form;
    const others = form.artists.filter(({ id }) => id !== artist.id);
    return { ...form, primaryArtistId: artist.id, artists: [artist, ...others] };
  };

export const removeRelatedArtist =
  (artistId: number, primaryArtistId: number | undefined): Change =>
  (form) =>
    artistId === primaryArtistId
      ? form
      : { ...form, artists: form.artists.filter(({ id }) => id !== artistId) };

export const toggleRelatedArtist =
  ({ id, name, picture }: CommunityChatChannelFormArtist): Change =>
  (form) => {
    if (id === form.primaryArtistId) return form;
    if (form.artists.some((artist) => artist.id === id)) return removeRelatedArtist(id, undefined)(form);
    return { ...form, artists: [...form.artists, { id, name, picture }] };
  };

export const loadChannelIntoForm =
  (channel: CommunityChatChannel): Change =>
  () => {
    const groups = channel.conditions?.groups ?? [];
    return {
      name: channel.name,
      description: channel.description ?? '',
      image: channel.picture ?? undefined,
      artists: channel.artistProfiles.map(({ profileId, displayName, picture }) => ({
        id: profileId,
        name: displayName,
        picture,
      })),
      primaryArtistId: channel.artistProfiles[0]?.profileId,
      conditions: groups.map(({ type, items }) => ({
        type,
        items: items.map(({ value, text, picture }) => ({ id: value, label: text, picture })),
      })),
      conditionsCombinator: groups.find(({ combinator }) => combinator)?.combinator ?? LogicalCombinator.AND,
    };
  };

/** Nothing without conditions: the backend then asks for none. */
export function mapConditionsForMutation({
  conditions,
  conditionsCombinator,
}: Pick<CommunityChatChannelFormValues, 'conditions' | 'conditionsCombinator'>):
  ChatroomJoinConditionInput[] | undefined {
  if (conditions.length === 0) return undefined;
  return conditions.map(({ type, items }) => ({
    type,
    conditions: items.map(({ id }) => id),
    ...(conditions.length > 1 && { combinator: conditionsCombinator }),
  }));
}
