import type { ChatMessage, ChatReaction } from '#/platform/chat/types';
import { transformProfileStreamUser, type ChatUserProfile } from './chatUser';

/** A custom block of the chat service, whose contents are never validated. */
type CustomBlock = Readonly<Record<string, unknown>> | null | undefined;

const asList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** Null for what isn't there. */
function getCastedValue<Value>(
  record: CustomBlock,
  key: string,
  cast: (value: unknown) => Value,
): Value | null {
  const value = record?.[key];
  return value === undefined || value === null ? null : cast(value);
}

const asIs = (value: unknown) => value as never;

/** The custom block of a message that the backend has posted. */
function extractChatMessageObluneData(block: CustomBlock) {
  const text = (key: string) => getCastedValue(block, key, String);
  const number = (key: string) => getCastedValue(block, key, Number);
  const list = (key: string) => getCastedValue(block, key, asList) ?? [];
  return {
    type: text('type'),
    senderStreamUserId: text('userId'),
    handle: text('handle'),
    profileId: number('profileId'),
    avatarColourMix: number('avatarColourMix'),
    displayName: text('displayName'),
    profilePicture: text('image') ?? text('picture'),
    itemName: text('itemName'),
    name: text('name'),
    artistName: text('artistName'),
    artwork: text('artwork'),
    collectableItemCover: text('coverImage'),
    amountSpentOblune: number('amountSpentOblune'),
    collectedAmountObln: number('collectedAmountObln'),
    itemId: number('itemId'),
    itemReleaseId: number('itemReleaseId'),
    resourceType: getCastedValue<string>(block, 'resourceType', asIs),
    promptEmoji: text('promptEmoji'),
    promptName: text('promptName'),
    promptTrackName: text('promptTrackName'),
    promptTrackArtist: text('promptTrackArtist'),
    promptTrackPicture: text('promptTrackPicture'),
    statusText: text('statusText'),
    statusProfileId: number('statusProfileId'),
    statusProfilePicture: text('statusProfilePicture'),
    statusProfileHandle: text('statusProfileHandle'),
    statusProfileDisplayName: text('statusProfileDisplayName'),
    statusProfileAvatarColourMix: number('statusProfileAvatarColourMix'),
    tags: list('tags') as { name?: string; emoji?: string }[],
    location: text('location'),
    age: number('age'),
    chatRoomExternalId: text('chatRoomExternalId'),
    feedPostId: number('feedPostId'),
    feedPostText: text('feedPostText'),
    feedPostVideo: text('feedPostVideo'),
    feedPostDate: text('feedPostDate'),
    feedPostPhotos: list('feedPostPhotos') as string[],
    messageTrigger: getCastedValue<string>(block, 'messageTrigger', asIs),
    creationTrigger: text('creationTrigger'),
    senderHandle: text('senderHandle'),
    trackTitle: text('trackTitle'),
    trackArtist: text('trackArtist'),
    trackImage: text('trackImage'),
  };
}

type ChatMessageObluneData = ReturnType<typeof extractChatMessageObluneData>;

type Present<Key extends keyof ChatMessageObluneData> = {
  [Name in Key]: NonNullable<ChatMessageObluneData[Name]>;
};

/** Whether each of these is a text that isn't empty or a number other than 0. */
const has = <Key extends keyof ChatMessageObluneData>(
  data: ChatMessageObluneData,
  ...keys: Key[]
): data is ChatMessageObluneData & Present<Key> => keys.every((key) => !!data[key]);

/** Older backends wrote the types in another form. */
const KINDS: Record<string, string> = {
  'chat-room-created': 'ChatRoomCreated',
  CollectableCollected: 'ItemCollected',
  'collectable-collected': 'ItemCollected',
  'prompt-liked': 'PromptLiked',
  SharedCollectableItem: 'SharedItem',
};

type Source = Pick<ChatMessage, 'text' | 'oblune_data' | 'user'>;

/** What a system message is about; null for one that can't be drawn. */
export function transformSystemMessageData({ text, oblune_data, user }: Source) {
  const data = extractChatMessageObluneData(oblune_data);
  const { senderStreamUserId, profilePicture } = data;
  const message = text || undefined;
  const itemId = data.itemId ?? undefined;
  const itemReleaseId = data.itemReleaseId ?? undefined;

  switch (KINDS[data.type ?? ''] ?? data.type) {
    case 'MemberMessageFailed':
      if (!has(data, 'creationTrigger', 'senderHandle')) return null;
      return {
        type: 'MemberMessageFailed' as const,
        senderStreamUserId,
        creationTrigger: data.creationTrigger,
        senderHandle: data.senderHandle,
        message: text ?? '',
      };
    case 'ChatRoomCreated':
      return { type: 'ChatRoomCreated' as const, senderStreamUserId };
    case 'ItemCollected':
      if (!has(data, 'handle', 'displayName', 'itemName', 'artistName')) return null;
      return {
        type: 'ItemCollected' as const,
        senderStreamUserId,
        profileId: data.profileId,
        profileHandle: data.handle,
        profilePicture,
        profileAvatarColourMix: data.avatarColourMix || 1,
        artistName: data.artistName,
        itemName: data.itemName,
        itemId,
        itemReleaseId,
        artwork: data.artwork ?? data.collectableItemCover,
        amountSpentOblune: data.amountSpentOblune ?? data.collectedAmountObln,
      };
    case 'PromptLiked':
      if (
        !has(data, 'profileId', 'handle', 'displayName', 'promptEmoji', 'promptName') ||
        !has(data, 'promptTrackArtist', 'promptTrackName', 'promptTrackPicture')
      )
        return null;
      return {
        type: 'PromptLiked' as const,
        senderStreamUserId,
        message: text ?? '',
        promptText: `${data.promptEmoji} ${data.promptName}`,
        promptTrack: {
          artistName: data.promptTrackArtist,
          trackName: data.promptTrackName,
          image: data.promptTrackPicture,
        },
        profile: {
          id: data.profileId,
          picture: profilePicture ?? '',
          avatarColourMix: data.avatarColourMix || 1,
          handle: data.handle,
          name: data.displayName,
        },
        isOnline: user?.online,
      };
    case 'PersonalStatusReplied':
      if (
        !has(data, 'profileId', 'displayName', 'statusText', 'statusProfileId', 'statusProfilePicture') ||
        !has(data, 'statusProfileAvatarColourMix', 'statusProfileHandle', 'statusProfileDisplayName')
      )
        return null;
      return {
        type: 'PersonalStatusReplied' as const,
        senderStreamUserId,
        status: {
          text: data.statusText,
          profileId: data.statusProfileId,
          profilePicture: data.statusProfilePicture,
          profileAvatarColourMix: data.statusProfileAvatarColourMix,
          profileHandle: data.statusProfileHandle,
          profileDisplayName: data.statusProfileDisplayName,
        },
        profile: { id: data.profileId, name: data.displayName },
      };
    case 'StoryReplied':
      if (!has(data, 'profileId', 'itemId', 'trackTitle', 'trackArtist', 'trackImage')) return null;
      return {
        type: 'StoryReplied' as const,
        senderStreamUserId,
        profileId: data.profileId,
        itemId: data.itemId,
        itemReleaseId,
        trackTitle: data.trackTitle,
        trackArtist: data.trackArtist,
        trackImage: data.trackImage,
      };
    case 'SharedProfile':
      return {
        type: 'SharedProfile' as const,
        senderStreamUserId,
        ...personOf(data),
        age: data.age,
        city: data.location,
        tags: data.tags,
        message,
      };
    case 'SharedArtist':
      return { type: 'SharedArtist' as const, senderStreamUserId, ...personOf(data), message };
    case 'SharedItem': {
      const artwork = data.artwork || data.collectableItemCover;
      const itemName = data.itemName || data.name;
      if (!artwork || !itemName) return null;
      return {
        type: 'SharedItem' as const,
        senderStreamUserId,
        artwork,
        itemName,
        resourceType: data.resourceType ?? 'Track',
        itemId,
        itemReleaseId,
        artistName: data.artistName ?? '',
        senderHandle: data.senderHandle,
        message,
      };
    }
    case 'SharedChatRoom':
      if (!has(data, 'chatRoomExternalId', 'name')) return null;
      return {
        type: 'SharedChatRoom' as const,
        senderStreamUserId,
        channelId: data.chatRoomExternalId,
        channelName: data.name,
        channelImage: profilePicture,
        message,
      };
    case 'SharedFeedPost':
      if (!has(data, 'feedPostId', 'handle')) return null;
      return {
        type: 'SharedFeedPost' as const,
        senderStreamUserId,
        feedPostId: data.feedPostId,
        handle: data.handle,
        picture: profilePicture,
        feedPostText: data.feedPostText ?? '',
        feedPostPhotos: data.feedPostPhotos,
        feedPostVideo: data.feedPostVideo,
        feedPostDate: data.feedPostDate ?? '',
        message,
      };
    default:
      return null;
  }
}

const personOf = (data: ChatMessageObluneData) => ({
  handle: data.handle ?? '',
  image: data.profilePicture,
  name: data.displayName ?? '',
  profileId: data.profileId || 0,
  avatarColourMix: data.avatarColourMix || 1,
});

export type SystemMessageData = NonNullable<ReturnType<typeof transformSystemMessageData>>;
export type SystemMessageOf<Type extends SystemMessageData['type']> = Extract<
  SystemMessageData,
  { type: Type }
>;

export function transformSimpleMessageData({ oblune_data }: Pick<ChatMessage, 'oblune_data'>) {
  const { messageTrigger } = oblune_data ?? {};
  return messageTrigger ? { messageTrigger: messageTrigger as string } : null;
}

export interface MessageReaction {
  type: string;
  user?: ChatUserProfile;
}

export const transformMessageReactions = (reactions: readonly ChatReaction[]): MessageReaction[] =>
  reactions.map(({ type, user }) => ({ type, user: user && transformProfileStreamUser(user) }));
