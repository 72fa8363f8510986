import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { MEDIA } from '../../core/files';
import type { World } from '../../core/world';
import { releases, type Release } from '../music/state';
import { COLLECTING, PRICE_OPTIONS, TIERS } from './seeds';
import { artworkReleaseId, holds, supportBy, supportersOf, tierOf } from './state';

export const collectingOf = (itemId: number) => COLLECTING.find(({ id }) => id === itemId)!;

/** Whether a listener may buy a release, claim it, or neither. */
export function statusOf(world: World, profileId: number, release: Release) {
  const { sale } = collectingOf(release.id);
  const isHeld = holds(world, profileId, release);
  if (sale) return sale === 'PreviewOnly' && isHeld ? 'Collected' : sale;
  if (release.price === 0) return isHeld ? 'Collected' : 'FreeVinyl';
  return isHeld ? 'SupportMore' : 'Available';
}

export const topSupporterOf = (world: World, itemId: number) =>
  supportersOf(world, itemId).toSorted((one, other) => other.amountSpent - one.amountSpent)[0];

/** All amounts are multiples of it. */
const STEP = 5;

/** The least amount on offer that makes the listener the top collector is the suggested one. */
function priceOptionsOf(world: World, profileId: number, { id, price }: Release) {
  if (price === 0) return [{ amount: 0, type: 'Free' }];
  const amounts = [...(PRICE_OPTIONS[price] ?? [price])];
  const spent = supportBy(world, profileId, id)?.amountSpent ?? 0;
  const top = topSupporterOf(world, id);
  // Whoever has given as much before stays ahead.
  const missing =
    top && top.profileId !== profileId ? (Math.floor((top.amountSpent - spent) / STEP) + 1) * STEP : 0;
  if (missing > amounts.at(-1)!) amounts[amounts.length - 1] = missing;
  const suggested = missing > 0 ? amounts.find((amount) => amount >= missing) : amounts[2];
  return amounts.map((amount) => ({ amount, type: amount === suggested ? 'Suggested' : 'Step' }));
}

const covers = readdirSync(join(MEDIA, 'covers'));

const coverUrl = (world: World, name: string) =>
  `${world.origin}/files/covers/${covers.find((file) => file.endsWith(`-${name}.svg`))}`;

/** A release that stands under an id of its own, with the artwork that the id names. */
export function withArtwork(world: World, release: Release, itemReleaseId: number): Release {
  const { artworks } = collectingOf(release.id);
  const chosen = artworks?.find(
    (_, index) => artworkReleaseId(release.itemReleaseId, index) === itemReleaseId,
  );
  return chosen ? { ...release, itemReleaseId, artworkUrl: coverUrl(world, chosen) } : release;
}

const tierThresholds = Object.values(TIERS).map((startAmount) => ({
  startAmount,
  tier: tierOf(startAmount),
}));

/** What can be bought: one release, or one for each artwork. */
export function optionsOf(world: World, profileId: number, itemId: number) {
  const release = releases(world).get(itemId)!;
  const { artworks = [''] } = collectingOf(itemId);
  return artworks.map((_, index) => {
    const { itemReleaseId, artworkUrl } = withArtwork(
      world,
      release,
      artworkReleaseId(release.itemReleaseId, index),
    );
    return {
      artworkUrl,
      itemReleaseId,
      price: release.price,
      priceOptions: priceOptionsOf(world, profileId, release),
      provider: 'OBLUNE',
      providerReleaseId: null,
      tierThresholds,
    };
  });
}
