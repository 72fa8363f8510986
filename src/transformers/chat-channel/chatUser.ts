import type { ChatUser } from '#/platform/chat/types';
import { formatHandle } from '#/transformers/formatting/names';

/** Somebody of the chat service, as the app's screens know people. */
export interface ChatUserProfile {
  id: string;
  /** Not a number when the service doesn't say. */
  profileId: number;
  name?: string;
  displayName?: string;
  /** With its leading "="; empty without one. */
  handle: string;
  username?: string;
  picture: string | null;
  avatarColourMix: number;
  online?: boolean;
}

export const transformProfileStreamUser = (user: ChatUser): ChatUserProfile => ({
  id: user.id,
  profileId: Number(user.profileId),
  name: user.name,
  displayName: user.displayName,
  handle: user.handle ? formatHandle(user.handle) : '',
  username: user.username,
  picture: user.image ?? null,
  avatarColourMix: Number(user.avatarColourMix) || 1,
  online: user.online,
});

/** Whoever has deleted their account is no more than an id. */
export const isGone = (user?: ChatUser) => !!user && !user.profileId && !user.handle && !user.name;
