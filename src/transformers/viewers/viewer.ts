import type {
  FriendshipStatus,
  ProfileViewerFragment,
  TopProfileViewerFragment,
} from '#/api/oblune/graphql/generated';
import { transformChatChannels, type ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { transformCity, type City } from '#/transformers/formatting/cities';
import { formatDateDistance } from '#/transformers/formatting/moments';
import { formatMusicScore, getHasMusicScore } from '#/transformers/formatting/numbers';
import { getProfileColourId } from '#/utils/profileColours';

/** Somebody who has looked at the user's profile. */
export interface Viewer {
  profileId: number;
  displayName: string;
  handle: string;
  picture?: string;
  avatarColourMix: number;
  isFollowing: boolean;
  /** "PENDING" means that the user has asked. */
  friendshipStatus: FriendshipStatus | null;
  age: number | null;
  city: City | null;
  formattedViewedAt: string;
  /** The prompt's track that the viewer has played. */
  context: { id: number; image: string } | null;
  chatChannels: ChatChannel[];
  isOnline: boolean;
  musicScore: number | null;
  formattedMusicScore: string;
  hasMusicScore: boolean;
}

const formatViewedAt = (date: string) =>
  formatDateDistance({ date, suffix: 'ago', justNowTokens: ['xSeconds', 'xMinutes'] });

export const transformViewer = (viewer: ProfileViewerFragment): Viewer => ({
  profileId: viewer.profileId,
  displayName: viewer.displayName,
  handle: viewer.handle,
  picture: viewer.picture ?? undefined,
  avatarColourMix: viewer.avatarColourMix,
  isFollowing: viewer.isFollowing ?? false,
  friendshipStatus: viewer.friendshipStatus ?? null,
  age: viewer.age ?? null,
  city: transformCity(viewer.city),
  formattedViewedAt: formatViewedAt(viewer.viewedAt),
  context:
    viewer.context?.__typename === 'ProfileViewPromptTrack'
      ? { id: viewer.context.promptTrackId, image: viewer.context.trackCover }
      : null,
  chatChannels: transformChatChannels(viewer.chatChannels ?? []),
  isOnline: viewer.isOnline,
  musicScore: viewer.musicScore ?? null,
  formattedMusicScore: formatMusicScore(viewer.musicScore),
  hasMusicScore: getHasMusicScore(viewer.musicScore),
});

/** One of the most frequent visitors. */
export interface TopViewer {
  /** Missing until the backend reveals who it is. */
  profileId?: number;
  displayName: string;
  picture?: string;
  viewCount: number;
  formattedViewedAt: string;
  isOnline: boolean;
  avatarColourMix: number;
}

export const transformTopViewer = ({
  profileId,
  displayName,
  picture,
  viewCount,
  lastViewedAt,
  isOnline,
}: Omit<TopProfileViewerFragment, '__typename'>): TopViewer => ({
  profileId: profileId ?? undefined,
  displayName: displayName ?? '',
  picture: picture ?? undefined,
  viewCount,
  formattedViewedAt: formatViewedAt(lastViewedAt),
  isOnline,
  avatarColourMix: getProfileColourId(profileId ?? displayName ?? lastViewedAt),
});
