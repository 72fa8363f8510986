import { worldState, type World } from '../../core/world';
import { demoIdOf } from '../people/seeds';
import { VIEWERS } from './seeds';

export interface Visit {
  viewerId: number;
  /** The last time. */
  viewedAt: string;
  views: number;
  /** Known only once enough friends have been invited. */
  isLocked: boolean;
  /** The release that the viewer played. */
  promptPlayed?: number;
}

export interface Audience {
  /** How many people have looked. */
  total: number;
  /** One for each of those who are known, the latest first. */
  visits: Visit[];
}

/** By the profile that was looked at. */
const audiences = worldState(
  (world: World) =>
    new Map<number, Audience>(
      Object.entries(VIEWERS).map(([handle, { total, visits }]) => [
        demoIdOf(handle),
        {
          total,
          visits: visits.map(({ by, minutesAgo, views = 1, locked = false, promptPlayed }) => ({
            viewerId: demoIdOf(by),
            viewedAt: world.clock.ago({ minutes: minutesAgo }),
            views,
            isLocked: locked,
            promptPlayed,
          })),
        },
      ]),
    ),
);

export function audienceOf(world: World, profileId: number): Audience {
  const all = audiences(world);
  const audience = all.get(profileId) ?? { total: 0, visits: [] };
  all.set(profileId, audience);
  return audience;
}

/** Somebody who comes again moves to the front. */
export function addView(world: World, viewedId: number, viewerId: number) {
  const audience = audienceOf(world, viewedId);
  const earlier = audience.visits.find((visit) => visit.viewerId === viewerId);
  if (!earlier) audience.total++;
  const visit: Visit = {
    viewerId,
    viewedAt: world.clock.now().toISOString(),
    views: (earlier?.views ?? 0) + 1,
    isLocked: earlier?.isLocked ?? false,
  };
  audience.visits = [visit, ...audience.visits.filter((other) => other !== earlier)];
  return visit;
}
