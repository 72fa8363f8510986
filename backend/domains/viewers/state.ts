import { worldState, type World } from '../../core/world';
import { demoIdOf } from '../people/seeds';
import { VIEWERS, type FrequentViewer } from './seeds';

interface View {
  viewerId: number;
  viewedAt: string;
  /** The release that the viewer played. */
  promptPlayed?: number;
}

export interface Frequent extends View {
  views: number;
  /** Known only once enough friends have been invited. */
  isLocked: boolean;
}

export interface Audience {
  total: number;
  /** The most frequent first. */
  top: Frequent[];
  /** The latest first. */
  viewers: View[];
}

export const seedFrequent = (
  world: World,
  { by, views, minutesAgo, locked = false }: FrequentViewer,
): Frequent => ({
  viewerId: demoIdOf(by),
  viewedAt: world.clock.ago({ minutes: minutesAgo }),
  views,
  isLocked: locked,
});

/** By the profile that was looked at. */
const audiences = worldState(
  (world: World) =>
    new Map<number, Audience>(
      Object.entries(VIEWERS).map(([handle, { total, top, viewers }]) => [
        demoIdOf(handle),
        {
          total,
          top: top.map((seed) => seedFrequent(world, seed)),
          viewers: viewers.map(({ by, minutesAgo, promptPlayed }) => ({
            viewerId: demoIdOf(by),
            viewedAt: world.clock.ago({ minutes: minutesAgo }),
            promptPlayed,
          })),
        },
      ]),
    ),
);

export function audienceOf(world: World, profileId: number): Audience {
  const all = audiences(world);
  const audience = all.get(profileId) ?? { total: 0, top: [], viewers: [] };
  all.set(profileId, audience);
  return audience;
}

/** Somebody who comes again moves to the front. */
export function addView(world: World, viewedId: number, viewerId: number) {
  const audience = audienceOf(world, viewedId);
  const view = { viewerId, viewedAt: world.clock.now().toISOString() };
  const frequent = audience.top.find((viewer) => viewer.viewerId === viewerId);
  if (frequent) {
    Object.assign(frequent, view, { views: frequent.views + 1 });
    return;
  }
  const others = audience.viewers.filter((viewer) => viewer.viewerId !== viewerId);
  if (others.length === audience.viewers.length) audience.total++;
  audience.viewers = [view, ...others];
}
