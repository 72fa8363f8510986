import { actingProfile } from '../../core/acting';
import type { Context, Domain } from '../../core/domain';
import { badRequest, notFound } from '../../core/errors';
import { pageOf, paginated } from '../../core/lists';
import type { World } from '../../core/world';
import { previewOf, releases } from '../music/state';
import { people } from '../people/state';
import { SUBJECTS, TRENDING, type AnthemQuestion, type SubjectSeed, type TrackQuestion } from './seeds';
import {
  bestOf,
  boardOf,
  countryOf,
  describeSubject,
  keepResult,
  localBoardOf,
  quiz,
  QUESTIONS,
  rankOf,
  resultsByRank,
  subjectOf,
  type Result,
} from './state';

const REFUSALS: Record<string, string> = {
  TEMPORARY_UNAVAILABLE: 'This quiz is not available right now',
  CREATION_INSUFFICIENT_OPTIONS: 'There are too few songs for a quiz',
};

/** The shortest time in which ten answers can be given: each ends with a pause of half a second. */
const LEAST_MS = QUESTIONS * 500;

function describeQuestion(world: World, question: TrackQuestion | AnthemQuestion) {
  const preview = (id: number) => previewOf(world, releases(world).get(id)!);
  if (!Array.isArray(question)) {
    const { sound, right, options } = question;
    return {
      multimedia: preview(sound),
      correctOptionId: options.findIndex(({ name }) => name === right) + 1,
      options: options.map(({ name, icon }, index) => ({ optionId: index + 1, name, icon, picture: null })),
    };
  }
  const [right, ...options] = question;
  return {
    multimedia: preview(right),
    correctOptionId: right,
    options: options.map((id) => {
      const { name, artworkUrl } = releases(world).get(id)!;
      return { optionId: id, name, icon: null, picture: artworkUrl };
    }),
  };
}

const locationOf = (world: World, profileId: number) => {
  const country = countryOf(world, profileId);
  return country && { isoCode: country.isoCode, emoji: country.emoji };
};

const describeResult = (world: World, result: Result) => ({
  id: result.id,
  maximumScore: QUESTIONS,
  profileId: result.profileId,
  score: result.score,
  timeSpentMilliseconds: result.milliseconds,
  ranking: () => rankOf(world, result),
  location: locationOf(world, result.profileId),
  hidden: result.hidden,
});

/** Others don't see the results that a profile hides. */
function resultsOf({ world, account }: Context, profileId: number) {
  const isOwn = account?.profileIds.includes(profileId);
  return resultsByRank(world, profileId, isOwn).map(({ result }) => ({
    quizSubject: describeSubject(world, subjectOf(result.subjectId)!),
    quizResult: describeResult(world, result),
  }));
}

const requireSubject = (id: number): SubjectSeed => {
  const subject = subjectOf(id);
  if (!subject) throw notFound(`There is no quiz subject ${id}`);
  return subject;
};

export const quizDomain: Domain = {
  name: 'quiz',
  resolvers: {
    Query: {
      publicProfileQuizResults: (_, { profileId, ...page }, context) =>
        paginated(resultsOf(context, profileId), page),
      searchQuizSubjects: (_, { text }, { world }) => {
        const query = text.trim().toLowerCase();
        const found = query
          ? SUBJECTS.filter(({ key }) => !key)
              .map((subject) => describeSubject(world, subject))
              .filter(({ name }) => name.toLowerCase().includes(query))
          : TRENDING.map((id) => describeSubject(world, requireSubject(id)));
        return { data: pageOf(found, {}) };
      },
      getQuizSubject: (_, { quizSubjectId, quizSubjectKey }, { world }) => {
        const subject = subjectOf(quizSubjectId, quizSubjectKey);
        return subject ? describeSubject(world, subject) : null;
      },
      getQuizSubjectResult: (_, { quizSubjectId, profileId, condition }, context) => {
        const { world } = context;
        const best = bestOf(world, quizSubjectId, actingProfile(context, profileId));
        const isKnown = best && (condition === 'best' || countryOf(world, profileId));
        return isKnown ? describeResult(world, best) : null;
      },
      getQuizSubjectLeaderBoard: (_, { quizSubjectId, local }, context) => {
        const { world } = context;
        const own = actingProfile(context);
        requireSubject(quizSubjectId);
        const location = locationOf(world, own);
        const board = local
          ? localBoardOf(world, quizSubjectId, location?.isoCode ?? '')
          : boardOf(world, quizSubjectId);
        return {
          location: location && { emoji: location.emoji, isoCode: location.isoCode, isLocal: local },
          data: board.map((result, index) => {
            const player = people(world).byId.get(result.profileId)!;
            return {
              id: result.id,
              score: result.score,
              maximumScore: QUESTIONS,
              timeSpentMilliseconds: result.milliseconds,
              rank: index + 1,
              quizTaker: { id: player.id, displayName: player.name, picture: player.picture },
              location: locationOf(world, player.id),
            };
          }),
        };
      },
    },
    Mutation: {
      generateQuiz: (_, { input: { quizSubjectId } }, context) => {
        const { world } = context;
        const profileId = actingProfile(context);
        const subject = requireSubject(quizSubjectId);
        if (subject.refuses || !subject.questions) {
          const errorCode = subject.refuses ?? 'TEMPORARY_UNAVAILABLE';
          return { success: false, errorCode, message: REFUSALS[errorCode] ?? null, quiz: null };
        }
        const state = quiz(world);
        const quizId = ++state.lastId;
        state.games.set(quizId, { profileId, subjectId: quizSubjectId, isOver: false });
        const { name, picture, colour } = describeSubject(world, subject);
        const questions = subject.questions.map((question) => describeQuestion(world, question));
        return {
          success: true,
          errorCode: null,
          message: null,
          quiz: { quizId, name, picture, colour, maximumScore: QUESTIONS, questions },
        };
      },
      /** The same game counts once, however often and late it arrives. */
      storeQuizResult: (_, { input }, context) => {
        const { world } = context;
        const profileId = actingProfile(context, input.profileId);
        const game = quiz(world).games.get(input.quizId);
        if (game?.profileId !== profileId) throw badRequest('This quiz was made for somebody else');
        if (game.isOver) return { success: true };
        const { score, timeSpentMilliseconds: milliseconds } = input;
        if (score < 0 || score > QUESTIONS || milliseconds < LEAST_MS) return { success: false };
        const { subjectId } = game;
        game.isOver = true;
        keepResult(world, { subjectId, profileId, score, milliseconds });
        return { success: true };
      },
      updateQuizResultVisibility: (_, { input }, context) => {
        const own = actingProfile(context, input.profileId);
        const result = quiz(context.world).results.find(({ id }) => id === input.quizResultId);
        if (result?.profileId !== own) throw notFound('There is no such result');
        result.hidden = !input.visible;
        return { success: true };
      },
    },
    PublicProfilePage: {
      quizResults: ({ profile }, _args, context) => resultsOf(context, profile.id).slice(0, 5),
    },
  },
};
