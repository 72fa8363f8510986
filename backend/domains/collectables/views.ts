import type { Context } from '../../core/domain';
import type { World } from '../../core/world';
import { releases } from '../music/state';
import { itemOf } from '../music/view';
import { people } from '../people/state';
import { publicProfile, requirePerson } from '../people/view';
import { withArtwork } from './sales';
import {
  collectedBy,
  ownedBy,
  releaseOf,
  supportersOf,
  supports,
  tierOf,
  wallOf,
  walls,
  type Support,
} from './state';

/** A release with the artwork that its id names. */
export function describeRelease(world: World, itemReleaseId: number) {
  const release = releaseOf(world, itemReleaseId)!;
  return itemOf(world, withArtwork(world, release, itemReleaseId)) as { id: number };
}

export function describeWall(context: Context, profileId: number) {
  const { world } = context;
  const { handle } = requirePerson(context, profileId);
  const placed = wallOf(world, profileId);
  return {
    gridId: profileId,
    profileId,
    profileHandle: handle,
    statistics: {
      duration: placed.reduce((sum, { itemReleaseId }) => sum + releaseOf(world, itemReleaseId)!.duration, 0),
    },
    vinyls: placed.map(({ itemReleaseId, position }) => {
      const item = describeRelease(world, itemReleaseId);
      return { ...item, __typename: 'GridItem' as const, gridId: profileId, itemId: item.id, position };
    }),
  };
}

/** The profiles on whose walls something hangs that the test finds. */
export const findWalls = (world: World, hangs: (itemReleaseId: number) => boolean) =>
  [...walls(world)]
    .filter(([, placed]) => placed.some(({ itemReleaseId }) => hangs(itemReleaseId)))
    .map(([profileId]) => profileId);

const describeSupport = (support: Omit<Support, 'itemId' | 'itemReleaseId' | 'profileId'>) => ({
  amountSpent: support.amountSpent,
  supportingSince: support.since,
  supportId: support.supportId,
  tier: tierOf(support.amountSpent),
});

const numberOf = (world: World, { itemId, supportId }: Support) =>
  supportersOf(world, itemId).findIndex((other) => other.supportId === supportId) + 1;

export const describeSupporter = (context: Context, support: Support) => ({
  ...describeSupport(support),
  supporterNumber: numberOf(context.world, support),
  profile: publicProfile(requirePerson(context, support.profileId), context),
});

export const describeSupportedItem = (world: World, support: Support) => ({
  ...describeSupport(support),
  supporterNumber: numberOf(world, support),
  item: describeRelease(world, support.itemReleaseId),
});

interface ArtistSupport extends Pick<Support, 'supportId' | 'profileId' | 'amountSpent' | 'since'> {
  artistId: number;
}

/** What somebody has given to one artist, across all of their releases. */
function addUp(world: World, given: Support[]): ArtistSupport[] {
  const sums = new Map<string, ArtistSupport>();
  for (const { itemId, profileId, amountSpent, since, supportId } of given) {
    const { artistId } = releases(world).get(itemId)!;
    const key = `${profileId}:${artistId}`;
    const sum = sums.get(key) ?? { supportId, profileId, artistId, amountSpent: 0, since };
    sums.set(key, {
      ...sum,
      amountSpent: sum.amountSpent + amountSpent,
      since: since < sum.since ? since : sum.since,
    });
  }
  return [...sums.values()].sort((one, other) => other.amountSpent - one.amountSpent);
}

export function artistSupporters(world: World, artistId: number) {
  const given = [...supports(world).values()].flat();
  return addUp(
    world,
    given.filter(({ itemId }) => releases(world).get(itemId)!.artistId === artistId),
  );
}

export const supportedArtists = (world: World, profileId: number) =>
  addUp(world, collectedBy(world, profileId));

/** `shown` names whose profile stands in the record. */
export const describeArtistSupport = (
  context: Context,
  support: ArtistSupport,
  shown: 'profileId' | 'artistId',
) => ({
  ...describeSupport(support),
  supporterNumber: () =>
    artistSupporters(context.world, support.artistId)
      .sort((one, other) => one.since.localeCompare(other.since))
      .findIndex(({ profileId }) => profileId === support.profileId) + 1,
  profile: publicProfile(people(context.world).byId.get(support[shown])!, context),
});

export const supportedItems = (world: World, profileId: number) =>
  collectedBy(world, profileId).sort((one, other) => other.amountSpent - one.amountSpent);

export const ownedItems = (world: World, profileId: number, resource: string) =>
  ownedBy(world, profileId)
    .filter(({ release }) => release.type === resource)
    .map(({ itemReleaseId }) => itemReleaseId);
