import { ChatroomJoinConditionType } from '#/api/oblune/graphql/generated';

const { LOCATION, FOLLOW_ARTIST, COLLECT_ITEM } = ChatroomJoinConditionType;

export const CONDITION_TYPES = [LOCATION, FOLLOW_ARTIST, COLLECT_ITEM];

/** The name of each type in its translation keys. */
export const CONDITION_TEXTS = {
  [LOCATION]: { name: 'userLocation', add: 'addLocation', search: 'headerTitleLocation' },
  [FOLLOW_ARTIST]: { name: 'followArtist', add: 'addArtist', search: 'headerTitleArtist' },
  [COLLECT_ITEM]: { name: 'collectLathmark', add: 'addVinyl', search: 'headerTitleVinyl' },
} as const;
