import { worldState, type World } from '../../core/world';
import { demoIdOf } from '../people/seeds';
import { demoPerson, people, pictureUrl } from '../people/state';
import { HIDDEN, SUBJECTS, type SubjectSeed } from './seeds';

export const QUESTIONS = 10;

/** A player's best game on one subject. */
export interface Result {
  id: number;
  subjectId: number;
  profileId: number;
  score: number;
  milliseconds: number;
  /** The rank of somebody who stands below those that are listed. */
  rankBelow: number | null;
  hidden: boolean;
}

interface QuizState {
  /** By subject, in no order. */
  results: Result[];
  /** Quizzes that were made, each with its player and subject. */
  games: Map<number, { profileId: number; subjectId: number; isOver: boolean }>;
  lastId: number;
}

export const quiz = worldState((): QuizState => {
  let lastId = 800_000;
  const results = SUBJECTS.flatMap(({ id: subjectId, board, below = [] }) =>
    [...board.map((entry) => [...entry, null] as const), ...below].map(
      ([handle, score, milliseconds, rankBelow]): Result => ({
        id: ++lastId,
        subjectId,
        profileId: demoIdOf(handle),
        score,
        milliseconds,
        rankBelow,
        hidden: HIDDEN.some(({ by, subject }) => by === handle && subject === subjectId),
      }),
    ),
  );
  return { results, games: new Map(), lastId };
});

export const subjectOf = (id: number | null | undefined, key?: string | null) =>
  SUBJECTS.find((subject) => (key ? subject.key === key : subject.id === id));

export function describeSubject(world: World, { id, artist, name, picture, colour, key }: SubjectSeed) {
  const person = artist ? demoPerson(world, artist) : undefined;
  return {
    id,
    name: person?.name ?? name ?? '',
    picture: person?.picture ?? pictureUrl(world, picture ?? ''),
    colour,
    quizSubjectKey: key ?? null,
  };
}

const byRank = (one: Result, other: Result) =>
  (one.rankBelow ?? 0) - (other.rankBelow ?? 0) ||
  other.score - one.score ||
  one.milliseconds - other.milliseconds;

export const boardOf = (world: World, subjectId: number) =>
  quiz(world)
    .results.filter((result) => result.subjectId === subjectId && result.rankBelow === null)
    .sort(byRank);

/** Somebody without a city is only ranked worldwide. */
export const countryOf = (world: World, profileId: number) =>
  people(world).byId.get(profileId)?.city?.country ?? null;

export const localBoardOf = (world: World, subjectId: number, isoCode: string) =>
  boardOf(world, subjectId).filter(({ profileId }) => countryOf(world, profileId)?.isoCode === isoCode);

export const bestOf = (world: World, subjectId: number, profileId: number) =>
  quiz(world).results.find((result) => result.subjectId === subjectId && result.profileId === profileId);

export function rankOf(world: World, result: Result) {
  const { subjectId, profileId } = result;
  const global = result.rankBelow ?? boardOf(world, subjectId).indexOf(result) + 1;
  const country = countryOf(world, profileId);
  const place = country ? localBoardOf(world, subjectId, country.isoCode).indexOf(result) + 1 : 0;
  const players = Math.max(subjectOf(subjectId)!.players, global);
  return { global, jurisdiction: place || null, topPercentile: Math.max(0.1, (global / players) * 100) };
}

export const resultsByRank = (world: World, profileId: number, withHidden = false) =>
  quiz(world)
    .results.filter((result) => result.profileId === profileId && (withHidden || !result.hidden))
    .map((result) => ({ result, rank: rankOf(world, result) }))
    .sort((one, other) => one.rank.global - other.rank.global);

/** Keeps a game if it is the player's best. */
export function keepResult(world: World, game: Omit<Result, 'id' | 'hidden' | 'rankBelow'>) {
  const state = quiz(world);
  const known = bestOf(world, game.subjectId, game.profileId);
  const result: Result = {
    ...game,
    id: known?.id ?? ++state.lastId,
    hidden: known?.hidden ?? false,
    rankBelow: null,
  };
  const isBetter =
    !known ||
    result.score > known.score ||
    (result.score === known.score && result.milliseconds < known.milliseconds);
  if (!isBetter) return;

  state.results = [...state.results.filter((other) => other !== known), result];
  const board = boardOf(world, game.subjectId);
  const { players } = subjectOf(game.subjectId)!;
  const isLast = board.at(-1) === result;
  // Below the last of the board stand all who aren't listed: the fewer the right answers, the further down.
  if (isLast && players > board.length) {
    const share = 1 - result.score / (board.at(-2)?.score || QUESTIONS);
    result.rankBelow = board.length + Math.round((players - board.length) * Math.max(0, share));
  }
}
