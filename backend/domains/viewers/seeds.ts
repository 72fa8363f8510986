import { readSeeds } from '../../core/seeds';

interface VisitSeed {
  by: string;
  /** The last time. */
  minutesAgo: number;
  views?: number;
  /** Name, id and sharp picture stay in the backend. */
  locked?: boolean;
  /** The release. */
  promptPlayed?: number;
}

interface AdmirerRequest {
  by: string;
  minutesAgo: number;
  tags: string[];
  /** The artist whose room both are in. */
  room?: string;
}

export interface ViewersSeed {
  total: number;
  /** The latest first. */
  visits: VisitSeed[];
  admirers:
    | { kind: 'viewers'; count: number; items: string[] }
    | { kind: 'requests'; count: number; items: AdmirerRequest[] };
}

/** By the profile that was looked at. */
export const VIEWERS = readSeeds<Record<string, ViewersSeed>>(__dirname, 'viewers');
