import { readSeeds } from '../../core/seeds';

export interface FrequentViewer {
  by: string;
  views: number;
  minutesAgo: number;
  /** Name, id and sharp picture stay in the backend. */
  locked?: boolean;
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
  top: FrequentViewer[];
  viewers: { by: string; minutesAgo: number; /** The release. */ promptPlayed?: number }[];
  admirers:
    | { kind: 'viewers'; count: number; items: FrequentViewer[] }
    | { kind: 'requests'; count: number; items: AdmirerRequest[] };
}

/** By the profile that was looked at. */
export const VIEWERS = readSeeds<Record<string, ViewersSeed>>(__dirname, 'viewers');
