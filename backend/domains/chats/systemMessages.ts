import type { World } from '../../core/world';
import { releases } from '../music/state';
import { ageOf } from '../people/ages';
import { asShown, type Person } from '../people/state';
import { chatUserId } from './token';

/** What the product writes into the custom block of the messages that it posts itself. */

const profileFields = ({ id, handle, name, picture, avatarColourMix }: Person) => ({
  profileId: id,
  handle,
  displayName: name,
  image: picture ?? undefined,
  avatarColourMix,
});

/** Described anew each time that it is sent, since people rename themselves. */
function caused(type: string, by: Person, describe: () => object = () => ({})): Record<string, unknown> {
  const fields = { type, userId: chatUserId(by.id) };
  return { ...fields, toJSON: () => ({ ...fields, ...describe() }) };
}

const releaseFields = (world: World, id: number) => {
  const release = releases(world).get(id)!;
  return {
    itemId: id,
    itemReleaseId: release.itemReleaseId,
    itemName: release.name,
    artistName: release.artistName,
    artwork: release.artworkUrl,
    resourceType: release.type,
  };
};

export const chatRoomCreated = (by: Person) => caused('ChatRoomCreated', by);

export const memberJoined = (by: Person) =>
  caused('MemberMessageFailed', by, () => ({ creationTrigger: 'join', senderHandle: by.handle }));

export const itemCollected = (world: World, by: Person, releaseId: number, spent: number) =>
  caused('ItemCollected', by, () => ({
    ...profileFields(by),
    ...releaseFields(world, releaseId),
    amountSpentOblune: spent,
  }));

interface Prompt {
  emoji: string;
  prompt: string;
}

interface PromptTrack {
  name: string;
  artist: string;
  imageUrl?: string | null;
}

export const promptLiked = (by: Person, { emoji, prompt }: Prompt, { name, artist, imageUrl }: PromptTrack) =>
  caused('PromptLiked', by, () => ({
    ...profileFields(by),
    promptEmoji: emoji,
    promptName: prompt,
    promptTrackName: name,
    promptTrackArtist: artist,
    promptTrackPicture: imageUrl,
  }));

export const statusReplied = (by: Person, of: Person, statusText: string) =>
  caused('PersonalStatusReplied', by, () => ({
    ...profileFields(by),
    statusText,
    statusProfileId: of.id,
    statusProfilePicture: of.picture,
    statusProfileAvatarColourMix: of.avatarColourMix,
    statusProfileHandle: of.handle,
    statusProfileDisplayName: of.name,
  }));

export function storyReplied(world: World, by: Person, releaseId: number) {
  const { itemId, itemReleaseId, itemName, artistName, artwork } = releaseFields(world, releaseId);
  return caused('StoryReplied', by, () => ({
    profileId: by.id,
    itemId,
    itemReleaseId,
    trackTitle: itemName,
    trackArtist: artistName,
    trackImage: artwork,
  }));
}

export const sharedItem = (world: World, by: Person, releaseId: number) =>
  caused('SharedItem', by, () => ({ ...releaseFields(world, releaseId), senderHandle: by.handle }));

export function sharedProfile(world: World, by: Person, person: Person) {
  if (person.isArtist) return caused('SharedArtist', by, () => profileFields(person));
  return caused('SharedProfile', by, () => {
    const shown = asShown(person);
    return {
      ...profileFields(person),
      age: ageOf(shown, world.clock.now()) ?? undefined,
      location: shown.city?.name.split(',')[0],
      tags: [],
    };
  });
}

export const sharedChatRoom = (by: Person, room: { id: string; name: string; image?: string }) =>
  caused('SharedChatRoom', by, () => ({
    chatRoomExternalId: room.id,
    name: room.name,
    image: room.image,
  }));

export interface SharedPost {
  id: number;
  author: Person;
  text: string;
  /** Addresses. */
  photos: string[];
  videoPoster?: string | null;
  createdAt: string;
}

export function sharedFeedPost(by: Person, { author, ...post }: SharedPost) {
  return caused('SharedFeedPost', by, () => ({
    handle: author.handle,
    image: author.picture ?? undefined,
    feedPostId: post.id,
    feedPostText: post.text,
    feedPostPhotos: post.photos,
    feedPostVideo: post.videoPoster ?? undefined,
    feedPostDate: post.createdAt,
  }));
}
