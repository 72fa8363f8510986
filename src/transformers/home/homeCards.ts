import type { CardMusicMeetProfileFragment, HomeCardSectionFragment } from '#/api/oblune/graphql/generated';
import { transformChatChannels } from '#/transformers/chat-channel/chatChannel';
import { formatMusicScore, getHasMusicScore } from '#/transformers/formatting/numbers';
import { transformPersonCard } from '#/transformers/friend/suggestedProfile';
import type { HomeCardBase } from '#/transformers/friend/types';
import { transformProfilePersonalStatus } from '#/transformers/profile/personalStatus';
import { formatTimeFromMilliseconds } from '#/transformers/quiz/formatTimeFromMilliseconds';
import { readEach } from '#/transformers/readEach';
import {
  HomeCardContentType,
  type HomeCard,
  type MusicScoreContext,
  type PhotoPostContext,
  type PromptContext,
  type QuizResultContext,
  type TrackPostContext,
} from './types';

const HOME_CARD_COVER: number = require('#/assets/images/home_card_cover.webp');

type ContextRecord = CardMusicMeetProfileFragment['musicContext'][number];
type ContextItem =
  TrackPostContext | PhotoPostContext | PromptContext | QuizResultContext | MusicScoreContext;

/** Gives nothing for what the card doesn't show. */
function transformCardContext(record: ContextRecord): ContextItem | undefined {
  switch (record.__typename) {
    case 'CardContextTrackPost': {
      const { __typename: contextType, rating = null, ...post } = record;
      return { contextType, rating, ...post };
    }
    case 'CardContextPhotoPost': {
      const { __typename: contextType, ...post } = record;
      return { contextType, ...post };
    }
    case 'CardContextPromptTrack': {
      const { __typename: contextType, profilePromptId: id, ...prompt } = record;
      return { contextType, id, ...prompt };
    }
    case 'CardContextQuizScoreResult': {
      const { __typename: contextType, quizPicture: picture, ...result } = record;
      return {
        contextType,
        picture,
        ...result,
        scoreRatio: `${result.score}/${result.maximumScore}`,
        formattedTime: formatTimeFromMilliseconds(result.timeSpentMilliseconds),
      };
    }
    case 'CardContextMusicScore':
      return {
        contextType: record.__typename,
        musicScore: record.musicScore,
        formattedMusicScore: formatMusicScore(record.musicScore),
        hasMusicScore: getHasMusicScore(record.musicScore),
        chatChannels: transformChatChannels(record.chatChannels),
        profileId: record.profileId,
      };
    default:
      return undefined;
  }
}

function transformMusicMeetProfileCard(base: HomeCardBase, record: CardMusicMeetProfileFragment): HomeCard {
  const items = readEach(record.musicContext, transformCardContext);
  const ofType = <Type extends ContextItem['contextType']>(type: Type) =>
    items.filter((item): item is Extract<ContextItem, { contextType: Type }> => item.contextType === type);

  const musicFeedTrackPosts = ofType('CardContextTrackPost');
  const musicFeedPhotoPosts = ofType('CardContextPhotoPost');
  const prompts = ofType('CardContextPromptTrack');
  const musicQuizResults = ofType('CardContextQuizScoreResult');
  return {
    ...transformPersonCard(base, record),
    musicFeedTrackPosts,
    musicFeedPhotoPosts,
    prompts,
    musicQuizResults,
    picture: record.picture ?? HOME_CARD_COVER,
    pictures: record.pictures,
    contentType: HomeCardContentType.MusicMeetProfile,
    personalStatus: record.personalStatus ? transformProfilePersonalStatus(record.personalStatus) : undefined,
    chatChannels: transformChatChannels(record.chatChannels),
    musicScore: ofType('CardContextMusicScore').at(-1),
    backgroundColor: record.backgroundColour,
    hasBioPage: Boolean(record.description) || prompts.length > 0 || musicQuizResults.length > 0,
    hasFeedPostPage: musicFeedTrackPosts.length > 0 || musicFeedPhotoPosts.length > 0,
  };
}

export function transformHomeCardSections(sections: readonly HomeCardSectionFragment[]): HomeCard[] {
  const receivedAtISOString = new Date().toISOString();
  return readEach(sections, ({ data, explain }) =>
    data.__typename === 'CardMusicMeetProfile'
      ? transformMusicMeetProfileCard(
          {
            key: `${data.profileId}-music-${receivedAtISOString}`,
            explain: explain ?? null,
            receivedAtISOString,
          },
          data,
        )
      : null,
  );
}

export interface ExplainEntry {
  label: string;
  value: string | number;
  weight?: string | number;
  direction?: 'asc' | 'desc';
}

/** One score of a card's ranking. With a direction, only a weighted score has it, and 0 is no weight. */
export function transformExplainScore(
  explain: NonNullable<HomeCardBase['explain']>,
  name: string,
  direction: ExplainEntry['direction'] | null = null,
): ExplainEntry {
  const weight = explain[`${name}_Weight`];
  const value = explain[`${name}_Value`] ?? explain[name] ?? '-';
  if (direction ? !weight : weight === undefined) return { value, label: name };
  return { ...(direction && { direction }), weight, value, label: `[${weight}] ${name}` };
}
