import { quizDomain } from '.';
import type { Context } from '../../core/domain';
import { createWorld } from '../../core/world';
import { releases } from '../music/state';
import { demoIdOf } from '../people/seeds';
import { SUBJECTS } from './seeds';

const RAVI = 1001;
const LOVE_SONGS = 13;
const { getQuizSubjectLeaderBoard, getQuizSubjectResult, publicProfileQuizResults } =
  quizDomain.resolvers!.Query!;
const { generateQuiz, storeQuizResult } = quizDomain.resolvers!.Mutation!;

test('a better game moves a player up the board, a worse one changes nothing, and a made-up one is refused', async () => {
  const world = createWorld('');
  const context = { world, account: { profileIds: [RAVI] } } as unknown as Context;
  const ask = { quizSubjectId: LOVE_SONGS, profileId: RAVI, condition: 'best' };
  const read = async () => (await getQuizSubjectResult!(null, ask, context)) as any;
  const play = async (score: number, timeSpentMilliseconds: number) => {
    const { quiz } = (await generateQuiz!(null, { input: { quizSubjectId: LOVE_SONGS } }, context)) as any;
    const input = { quizId: quiz.quizId, profileId: RAVI, score, timeSpentMilliseconds, completedAt: '' };
    return storeQuizResult!(null, { input }, context);
  };

  expect((await read()).ranking().global).toBe(41);
  expect(await play(10, 20_000)).toEqual({ success: true });
  expect(await play(3, 60_000)).toEqual({ success: true });
  expect(await play(11, 20_000)).toEqual({ success: false });
  expect((await read()).ranking()).toMatchObject({ global: 1, jurisdiction: 1 });

  const board = (await getQuizSubjectLeaderBoard!(
    null,
    { quizSubjectId: LOVE_SONGS, local: false },
    context,
  )) as any;
  expect(board.data[0]).toMatchObject({ rank: 1, score: 10, quizTaker: { id: RAVI } });
});

test('only its owner sees a hidden result', async () => {
  const world = createWorld('');
  const read = async (viewer: number) => {
    const context = { world, account: { profileIds: [viewer] } } as unknown as Context;
    return (await publicProfileQuizResults!(null, { profileId: RAVI, take: 100 }, context)) as any;
  };
  expect((await read(RAVI)).total - (await read(1002)).total).toBe(2);
});

test('an artist’s quiz asks for no songs but theirs', () => {
  const all = releases(createWorld(''));
  const strange = SUBJECTS.flatMap(({ artist, questions = [] }) =>
    questions.filter(
      (question) => artist && Array.isArray(question) && all.get(question[0])!.artistId !== demoIdOf(artist),
    ),
  );
  expect(strange).toEqual([]);
});

test('no question offers two tracks that sound alike', () => {
  const ALIKE = [
    ['38-last-chair', '32-whale'],
    ['17-north', '05-low-tides'],
  ];
  const all = releases(createWorld(''));
  const questions = SUBJECTS.flatMap((subject) => subject.questions ?? []).flatMap((question) =>
    Array.isArray(question) ? [question] : [],
  );
  const unfair = questions.filter(([, ...options]) => {
    const loops = options.map((id) => all.get(id)!.loop!);
    return (
      new Set(loops).size < loops.length || ALIKE.some((pair) => pair.every((loop) => loops.includes(loop)))
    );
  });
  expect(unfair).toEqual([]);
});
