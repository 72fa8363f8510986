import { readSeeds } from '../../core/seeds';

/** The right track, then the four to choose from. */
export type TrackQuestion = [right: number, ...options: number[]];

export interface AnthemQuestion {
  /** The track that plays. */
  sound: number;
  right: string;
  options: { name: string; icon: string }[];
}

export interface SubjectSeed {
  id: number;
  colour: string;
  /** An artist's quiz takes name and picture from the profile. */
  artist?: string;
  name?: string;
  picture?: string;
  key?: string;
  questions?: (TrackQuestion | AnthemQuestion)[];
  /** The error with which the backend refuses to make this quiz. */
  refuses?: string;
  /** How many have played, listed or not. */
  players: number;
  board: [handle: string, score: number, milliseconds: number][];
  /** Who stands further down, and where. */
  below?: [handle: string, score: number, milliseconds: number, rank: number][];
}

interface Seeds {
  /** The ids of the subjects that an empty search finds. */
  trending: number[];
  subjects: SubjectSeed[];
  hiddenResults: { by: string; subject: number }[];
}

export const {
  trending: TRENDING,
  subjects: SUBJECTS,
  hiddenResults: HIDDEN,
} = readSeeds<Seeds>(__dirname, 'quiz');
