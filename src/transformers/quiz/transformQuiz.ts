import type {
  GenerateMusicQuizMutation,
  GetQuizSubjectQuery,
  QuizLeaderboardEntryFragment,
  QuizLeaderboardLocationFragment,
  QuizProfileBestResultFragment,
  QuizSubjectFragment,
  QuizSubjectResultFragment,
} from '#/api/oblune/graphql/generated';
import { readEach } from '#/transformers/readEach';
import { getProfileColourId } from '#/utils/profileColours';
import { formatTimeFromMilliseconds } from './formatTimeFromMilliseconds';
import { generateHslVariants } from './generateHslVariants';
import type {
  GeneratedQuiz,
  GradientQuizSubject,
  ProfileBestQuizResult,
  QuizLeaderboard,
  QuizResult,
  QuizSubjectSummary,
} from './types';

type QuizRecord = NonNullable<GenerateMusicQuizMutation['generateQuiz']['quiz']>;

export const transformQuiz = ({ quizId, questions, name, picture, colour }: QuizRecord): GeneratedQuiz => ({
  quizId,
  questions: questions.map(({ correctOptionId, multimedia, options }) => ({
    correctOptionId,
    trackPreviewUrl: multimedia,
    options: options.map((option) => ({
      id: option.optionId,
      label: option.name,
      picture: option.picture ?? null,
      icon: option.icon ?? null,
    })),
  })),
  subject: { name, picture, colour },
});

type SubjectRecord = Omit<QuizSubjectFragment, 'picture'> & { picture: string | number };

const transformQuizSubject = ({
  id,
  name,
  picture,
  colour,
  quizSubjectKey,
}: SubjectRecord): QuizSubjectSummary => ({
  quizSubjectId: id,
  name,
  picture,
  colour,
  quizSubjectKey: quizSubjectKey ?? undefined,
});

export function transformGradiantQuizSubject(subject: SubjectRecord): GradientQuizSubject {
  const { isDarkMode, lighterColor, darkerColor } = generateHslVariants(subject.colour);
  return { ...transformQuizSubject(subject), isDarkMode, colours: [lighterColor, darkerColor] };
}

interface KnownSubject {
  quizSubjectId: number;
  name?: string;
  picture?: string | number;
  colour?: string;
}

const UNKNOWN_SUBJECT_COLOUR = '#CCCCCC';

/** What a screen was opened with stands in for the subject until it has loaded, if that is enough to be shown. */
export function getPlaceholderDataForQuizSubject({
  quizSubjectId,
  name,
  picture,
  colour = UNKNOWN_SUBJECT_COLOUR,
}: KnownSubject): GetQuizSubjectQuery | undefined {
  if (!name || !picture) return undefined;
  // A picture that ships with the app is a number; the record's type knows addresses alone.
  return { getQuizSubject: { id: quizSubjectId, name, colour, picture: picture as string } };
}

/** Cut, not rounded: whole above 1, else with one decimal. */
const formatTopPercentile = (percentile: number) =>
  String(percentile > 1 ? Math.trunc(percentile) : Math.trunc(percentile * 10) / 10);

export function transformQuizSubjectResult(result: QuizSubjectResultFragment): QuizResult {
  const { score, maximumScore, timeSpentMilliseconds, ranking, location } = result;
  const topPercentile = ranking?.topPercentile ?? null;
  return {
    quizSubjectResultId: result.id,
    score,
    maximumScore,
    scoreRatio: `${score}/${maximumScore}`,
    timeSpentMilliseconds,
    timeSpentSeconds: timeSpentMilliseconds / 1000,
    formattedTime: formatTimeFromMilliseconds(timeSpentMilliseconds),
    location: { isoCode: location?.isoCode ?? '', emoji: location?.emoji ?? '' },
    ranking: {
      global: ranking?.global ?? undefined,
      jurisdiction: ranking?.jurisdiction ? ranking.jurisdiction.toLocaleString('en-US') : undefined,
      percentile: topPercentile === null ? undefined : formatTopPercentile(topPercentile),
      topPercentile,
    },
    hidden: result.hidden ?? false,
  };
}

/** Players who joined one after the other get colours that lie apart. */
const HUE_STEP = 37;

export const transformQuizSubjectLeaderBoard = (
  entries: readonly QuizLeaderboardEntryFragment[],
  location?: QuizLeaderboardLocationFragment | null,
): QuizLeaderboard => ({
  entries: readEach(entries, ({ id, score, maximumScore, timeSpentMilliseconds, rank, quizTaker }) => ({
    id,
    profileId: quizTaker.id,
    score,
    maximumScore,
    picture: quizTaker.picture ?? undefined,
    avatarColourMix: getProfileColourId(quizTaker.id * HUE_STEP),
    name: quizTaker.displayName,
    formattedTime: formatTimeFromMilliseconds(timeSpentMilliseconds),
    ranking: String(rank),
  })),
  location: location ?? undefined,
});

export const transformProfileBestQuizResult = ({
  quizSubject,
  quizResult,
}: QuizProfileBestResultFragment): ProfileBestQuizResult => ({
  quizSubject: transformQuizSubject(quizSubject),
  quizResult: transformQuizSubjectResult(quizResult),
});
