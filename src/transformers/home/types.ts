import type { FeedPostMainType } from '#/api/oblune/graphql/generated';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import type { PersonCard } from '#/transformers/friend/types';
import type { PersonalStatus } from '#/transformers/profile/types';

export interface TrackPostContext {
  contextType: 'CardContextTrackPost';
  artistName: string;
  multimediaUrl: string;
  name: string;
  pictureUrl: string;
  rating: number | null;
  text: string;
  postType: FeedPostMainType;
}

export interface PhotoPostContext {
  contextType: 'CardContextPhotoPost';
  photos: string[];
  text: string;
}

export interface PromptContext {
  contextType: 'CardContextPromptTrack';
  emoji: string;
  id: number;
  promptTrackId: number;
  promptText: string;
  trackArtist: string;
  trackCover: string;
  trackName: string;
  trackUrl: string;
}

export interface QuizResultContext {
  contextType: 'CardContextQuizScoreResult';
  quizSubjectId: number;
  name: string;
  picture: string;
  maximumScore: number;
  score: number;
  timeSpentMilliseconds: number;
  ranking?: number | null;
  percentile?: number | null;
  /** Such as "7/10". */
  scoreRatio: string;
  formattedTime: string;
  colour: string;
}

export interface MusicScoreContext {
  contextType: 'CardContextMusicScore';
  /** A fraction from 0 to 1. */
  musicScore: number;
  formattedMusicScore: string;
  hasMusicScore: boolean;
  chatChannels: ChatChannel[];
  profileId: number;
}

export const HomeCardContentType = { MusicMeetProfile: 'MusicMeetProfile' } as const;

/** A person in the home deck. */
export interface HomeCard extends PersonCard {
  musicFeedTrackPosts: TrackPostContext[];
  musicFeedPhotoPosts: PhotoPostContext[];
  prompts: PromptContext[];
  musicQuizResults: QuizResultContext[];
  /** An address, or the picture that ships with the app. */
  picture: string | number;
  pictures: string[];
  contentType: typeof HomeCardContentType.MusicMeetProfile;
  personalStatus?: PersonalStatus;
  chatChannels: ChatChannel[];
  musicScore?: MusicScoreContext;
  backgroundColor: string;
  hasBioPage: boolean;
  hasFeedPostPage: boolean;
}

export interface HomeDeck {
  cards: HomeCard[];
  /** The last answer held nobody. */
  isOver: boolean;
}
