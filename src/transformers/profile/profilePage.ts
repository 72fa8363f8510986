import type { GetPublicProfilePageQuery } from '#/api/oblune/graphql/generated';
import { transformSocialMedia, type SocialMedia } from '#/transformers/account/transformUserAccount';
import { transformPaginatedChatChannels, type ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { transformPaginatedInvestorFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { transformItemStream, type StreamedTrack } from '#/transformers/item/itemStream';
import { transformArtistSupporters, type Supporter } from '#/transformers/item/supporter';
import { transformGrid, transformPaginatedGrids } from '#/transformers/item/transformGrid';
import {
  transformAlbumItem,
  transformSupportedItem,
  transformTrackItems,
} from '#/transformers/item/transformItem';
import type { AlbumItem, Grid, SupportedItem, TrackItem } from '#/transformers/item/types';
import { transformPaginatedData, type Page } from '#/transformers/paging/paging';
import { transformProfilePrompt, type ProfilePrompt } from '#/transformers/prompt/transformPrompt';
import { transformProfileBestQuizResult } from '#/transformers/quiz/transformQuiz';
import type { ProfileBestQuizResult } from '#/transformers/quiz/types';
import { readEach } from '#/transformers/readEach';
import { transformPublicProfile } from './transformProfile';
import type { PublicProfile } from './types';

/** What the page shows at first sight; each list has a screen of its own for the rest. */
interface BaseProfilePage extends PublicProfile {
  quizResults: ProfileBestQuizResult[];
  prompts: ProfilePrompt[];
  socialMedia: SocialMedia | null;
  posts: Page<MusicFeedPost>;
  streamed: Page<StreamedTrack>;
  ownedTracks: Page<TrackItem>;
  ownedAlbums: Page<AlbumItem>;
}

export interface ArtistProfilePage extends BaseProfilePage {
  isArtist: true;
  supporters: Supporter[];
  /** Others' collection walls with the artist's releases. */
  featuredIn: Page<Grid>;
  chatChannels: Page<ChatChannel>;
}

export interface PersonalProfilePage extends BaseProfilePage {
  isArtist: false;
  grid: Grid | null;
  topSupportedArtist: Supporter[];
  topSupportedItems: SupportedItem[];
  feedPosts: Page<MusicFeedPost>;
}

export type ProfilePage = ArtistProfilePage | PersonalProfilePage;

const EMPTY_PAGE = { data: [], total: 0 };

/** A part that the backend has left out is an empty one. */
export function GetPublicProfilePageMapper({
  publicProfilePage: page,
}: GetPublicProfilePageQuery): ProfilePage | undefined {
  if (!page) return undefined;

  const ownedTracks = page.ownedTracks ?? EMPTY_PAGE;
  const common = {
    ...transformPublicProfile(page.profile),
    quizResults: readEach(page.quizResults ?? [], transformProfileBestQuizResult),
    prompts: readEach(page.prompts ?? [], transformProfilePrompt),
    socialMedia: transformSocialMedia(page.socialMedia),
    posts: transformPaginatedInvestorFeedPost(page.posts ?? EMPTY_PAGE),
    streamed: transformPaginatedData(page.streamed ?? EMPTY_PAGE, transformItemStream),
    ownedTracks: { data: transformTrackItems(ownedTracks.data), total: ownedTracks.total },
    ownedAlbums: transformPaginatedData(page.ownedAlbums ?? EMPTY_PAGE, transformAlbumItem),
  };
  if (page.isArtist) {
    return {
      ...common,
      isArtist: true,
      supporters: transformArtistSupporters(page.supporters ?? []),
      featuredIn: transformPaginatedGrids(page.featuredIn ?? EMPTY_PAGE),
      chatChannels: transformPaginatedChatChannels(page.chatChannels ?? EMPTY_PAGE),
    };
  }
  return {
    ...common,
    isArtist: false,
    grid: page.grid ? transformGrid(page.grid) : null,
    topSupportedArtist: transformArtistSupporters(page.topSupportedArtists ?? []),
    topSupportedItems: readEach(page.topSupportedItems ?? [], transformSupportedItem),
    feedPosts: transformPaginatedInvestorFeedPost(page.feedPosts ?? EMPTY_PAGE),
  };
}
