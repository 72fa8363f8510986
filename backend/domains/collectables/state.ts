import { worldState, type World } from '../../core/world';
import { releases, type Release } from '../music/state';
import { demoIdOf } from '../people/seeds';
import { people } from '../people/state';
import { COLLECTING, TIERS, WALLS } from './seeds';

/** Who has collected a release, and with how much. */
export interface Support {
  supportId: number;
  profileId: number;
  itemId: number;
  /** With the artwork that was chosen. */
  itemReleaseId: number;
  amountSpent: number;
  since: string;
}

export interface Placed {
  itemReleaseId: number;
  position: number;
}

export const WALL_CELLS = 15;

/** A release's further artworks are releases of their own, each as far from the one before. */
const ARTWORK_STEP = 10_000;
const TO_RELEASE = 50_000;

export const artworkReleaseId = (itemReleaseId: number, artwork: number) =>
  itemReleaseId + artwork * ARTWORK_STEP;

/** The release that an id belongs to, whichever artwork it names. */
export const releaseOf = (world: World, itemReleaseId: number): Release | undefined =>
  itemReleaseId < TO_RELEASE ? undefined : releases(world).get(itemReleaseId % ARTWORK_STEP);

const FIRST_SUPPORT = 90_001;

/** By item, the first collector first. */
export const supports = worldState((world: World): Map<number, Support[]> => {
  let supportId = FIRST_SUPPORT;
  return new Map(
    COLLECTING.map(({ id, supporters }) => [
      id,
      supporters.map(([handle, amountSpent, days]) => ({
        supportId: supportId++,
        profileId: demoIdOf(handle),
        itemId: id,
        itemReleaseId: releases(world).get(id)!.itemReleaseId,
        amountSpent,
        since: world.clock.ago({ days }),
      })),
    ]),
  );
});

export const supportersOf = (world: World, itemId: number) => supports(world).get(itemId) ?? [];

export const supportBy = (world: World, profileId: number, itemId: number) =>
  supportersOf(world, itemId).find((support) => support.profileId === profileId);

/** Whether somebody has collected a release, or an album that it is on. */
export const holds = (world: World, profileId: number, { id, type, related }: Release) =>
  [id, ...(type === 'Track' ? related : [])].some((one) => supportBy(world, profileId, one));

/** What a profile has collected, the newest first. */
export const collectedBy = (world: World, profileId: number) =>
  [...supports(world).values()]
    .flat()
    .filter((support) => support.profileId === profileId)
    .sort((one, other) => other.since.localeCompare(one.since) || other.supportId - one.supportId);

/** What a profile owns: a listener what they have collected, an artist their own releases. */
export function ownedBy(world: World, profileId: number): { release: Release; itemReleaseId: number }[] {
  if (people(world).byId.get(profileId)?.isArtist) {
    return [...releases(world).values()]
      .filter(({ artistId }) => artistId === profileId)
      .sort((one, other) => other.releaseDate.localeCompare(one.releaseDate))
      .map((release) => ({ release, itemReleaseId: release.itemReleaseId }));
  }
  return collectedBy(world, profileId).map(({ itemId, itemReleaseId }) => ({
    release: releases(world).get(itemId)!,
    itemReleaseId,
  }));
}

/** Counts from 1, by what has been spent. */
export const tierOf = (amountSpent: number) =>
  Object.values(TIERS).filter((startAmount) => amountSpent >= startAmount).length;

/** Adds credits to somebody's support, which begins with the first ones. */
export function addSupport(world: World, profileId: number, itemReleaseId: number, amount: number): Support {
  const { id: itemId } = releaseOf(world, itemReleaseId)!;
  const earlier = supportBy(world, profileId, itemId);
  if (earlier) {
    earlier.amountSpent += amount;
    return earlier;
  }
  const all = supports(world);
  const added: Support = {
    supportId: Math.max(...[...all.values()].flat().map(({ supportId }) => supportId)) + 1,
    profileId,
    itemId,
    itemReleaseId,
    amountSpent: amount,
    since: world.clock.ago({}),
  };
  all.set(itemId, [...supportersOf(world, itemId), added]);
  return added;
}

/** By profile, in the order in which "Featured In" lists them. */
export const walls = worldState(
  (world: World): Map<number, Placed[]> =>
    new Map(
      Object.entries(WALLS).map(([handle, items]) => [
        demoIdOf(handle),
        items.flatMap((id, position) =>
          id === null ? [] : [{ itemReleaseId: releases(world).get(id)!.itemReleaseId, position }],
        ),
      ]),
    ),
);

export const wallOf = (world: World, profileId: number) => walls(world).get(profileId) ?? [];
