import { actingProfile } from '../../core/acting';
import type { Context, Domain } from '../../core/domain';
import { badRequest, businessError, notFound } from '../../core/errors';
import { sendRange } from '../../core/files';
import { paginated } from '../../core/lists';
import { Refusal } from '../../core/rest';
import type { ClaimItemReleaseInput, PurchaseItemReleaseInput } from '../../core/schemaTypes';
import type { World } from '../../core/world';
import { accountOfRequest } from '../accounts/session';
import { tellOfCollected } from '../chats/rooms';
import { earnAsTastemaker, noteCollected, spendCredits } from '../credits/state';
import { readAudio } from '../music/audio';
import { releases, type Release } from '../music/state';
import { demoPerson } from '../people/state';
import { isClosed } from '../people/view';
import { collectingOf, optionsOf, statusOf, topSupporterOf } from './sales';
import {
  releaseOf,
  addSupport,
  holds,
  supportBy,
  supportersOf,
  tierOf,
  WALL_CELLS,
  wallOf,
  walls,
  type Placed,
  type Support,
} from './state';
import {
  artistSupporters,
  describeArtistSupport,
  describeRelease,
  describeSupportedItem,
  describeSupporter,
  describeWall,
  findWalls,
  ownedItems,
  supportedArtists,
  supportedItems,
} from './views';

interface Page {
  skip?: number | null;
  take?: number | null;
}

/** How many of a longer list a profile's page brings along. */
const PREVIEW = { take: 6 };

function requireRelease(world: World, itemReleaseId: number) {
  const release = releaseOf(world, itemReleaseId);
  if (!release) throw notFound(`There is no release ${itemReleaseId}`);
  return release;
}

const SORTS: Record<string, (one: Support, other: Support) => number> = {
  CreditsDesc: (one, other) => other.amountSpent - one.amountSpent,
  CollectedAtDesc: (one, other) => other.since.localeCompare(one.since),
  CollectedAtAsc: (one, other) => one.since.localeCompare(other.since),
};

function itemSupporters(context: Context, itemId: number, page: Page, sort?: string | null) {
  const { world } = context;
  const all = supportersOf(world, itemId);
  const top = topSupporterOf(world, itemId);
  return {
    ...paginated(all.toSorted(SORTS[sort ?? 'CreditsDesc']!), page, (one) => describeSupporter(context, one)),
    first: all[0] ? describeSupporter(context, all[0]) : null,
    top: top ? describeSupporter(context, top) : null,
  };
}

const wallsWith = (context: Context, page: Page, hangs: (itemReleaseId: number) => boolean) =>
  paginated(
    findWalls(context.world, hangs).filter((profileId) => !isClosed(context, profileId)),
    page,
    (profileId) => describeWall(context, profileId),
  );

const isBy = (world: World, artistId: number) => (itemReleaseId: number) =>
  releaseOf(world, itemReleaseId)?.artistId === artistId;

/** The walls on which an artist's tracks hang. */
const wallsOfArtist = (context: Context, artistId: number, page: Page) =>
  wallsWith(context, page, isBy(context.world, artistId));

const owned = ({ world }: Context, profileId: number, resource: string, page: Page) =>
  paginated(ownedItems(world, profileId, resource), page, (id) => describeRelease(world, id));

function describePurchase(world: World, given: Support, amountPaid: number) {
  const supporterNumber = supportersOf(world, given.itemId).indexOf(given) + 1;
  const tier = tierOf(given.amountSpent);
  return {
    amountPaid,
    id: given.supportId,
    itemId: given.itemId,
    itemReleaseId: given.itemReleaseId,
    profileId: given.profileId,
    purchaseDate: world.clock.ago({}),
    status: 'COMPLETED',
    supporterNumber,
    supporterSince: given.since,
    tier,
    collectedItem: {
      amountPaid,
      collectedItemId: given.supportId,
      collectorId: given.profileId,
      supporterNumber,
      tier,
    },
  };
}

const notOnSale = () =>
  businessError('PurchaseError', 'CANT_PURCHASE_EXTERNALLY', 'Recording failed: the release is not on sale');

const hangsOn = (world: World, profileId: number, release: Release) =>
  wallOf(world, profileId).some(({ itemReleaseId }) => releaseOf(world, itemReleaseId) === release);

function collect(world: World, own: number, { id }: Release, itemReleaseId: number, amount: number) {
  const isFirst = !supportBy(world, own, id);
  noteCollected(world, own);
  const support = addSupport(world, own, itemReleaseId, amount);
  if (isFirst) tellOfCollected(world, own, id, amount);
  return describePurchase(world, support, amount);
}

function purchase(context: Context, input: PurchaseItemReleaseInput) {
  const { itemReleaseId, itemId, creditAmount, originGrid } = input;
  const { world } = context;
  const own = actingProfile(context);
  const release = requireRelease(world, itemReleaseId);
  if (release.id !== itemId) throw badRequest('The release belongs to another item');
  if (!['Available', 'SupportMore'].includes(statusOf(world, own, release))) throw notOnSale();
  if (creditAmount < release.price) throw badRequest('That is less than the release costs');
  if (!spendCredits(world, own, creditAmount)) {
    throw businessError('PurchaseError', 'INSUFFICIENT_BALANCE', 'There are not enough credits');
  }
  // A wall bears the id of its owner, who may have taken the release down meanwhile.
  if (originGrid && originGrid !== own && hangsOn(world, originGrid, release))
    earnAsTastemaker(world, originGrid, creditAmount);
  return collect(world, own, release, itemReleaseId, creditAmount);
}

function claim(context: Context, { itemReleaseId }: ClaimItemReleaseInput) {
  const { world } = context;
  const own = actingProfile(context);
  const release = requireRelease(world, itemReleaseId);
  if (statusOf(world, own, release) !== 'FreeVinyl') throw notOnSale();
  return collect(world, own, release, itemReleaseId, 0);
}

/** Refuses places outside the wall, two items in one place, and items that haven't been collected. */
function checkPlaces(world: World, own: number, placed: readonly Placed[]) {
  const places = new Set(placed.map(({ position }) => position));
  const isInside = placed.every(({ position }) => position >= 0 && position < WALL_CELLS);
  if (!isInside || places.size < placed.length) throw badRequest('The wall has no such places');
  const hung = new Set(wallOf(world, own).map(({ itemReleaseId }) => itemReleaseId));
  for (const { itemReleaseId } of placed) {
    const release = requireRelease(world, itemReleaseId);
    if (!hung.has(itemReleaseId) && !(release.type === 'Track' && supportBy(world, own, release.id))) {
      throw badRequest('Only tracks that have been collected can hang on the wall');
    }
  }
}

/** A wall lists its items line by line, which is also the order in which it plays. */
const changeWall =
  <Input>(change: (wall: readonly Placed[], input: Input) => Placed[]) =>
  (_: unknown, { input }: { input: Input }, context: Context) => {
    const own = actingProfile(context);
    const placed = change(wallOf(context.world, own), input);
    checkPlaces(context.world, own, placed);
    walls(context.world).set(
      own,
      placed.toSorted((one, other) => one.position - other.position),
    );
    return { success: true };
  };

const isAt = (one: Placed, other: Placed) =>
  one.itemReleaseId === other.itemReleaseId && one.position === other.position;

export const collectablesDomain: Domain = {
  name: 'collectables',
  routes(server, world) {
    /** The whole track, for whoever has collected it. */
    server.get<{ Querystring: { itemReleaseId?: string; profileId?: string } }>(
      '/api/collected-item/download-mp3',
      async (request, reply) => {
        const account = accountOfRequest(world(), request);
        const release = releaseOf(world(), Number(request.query.itemReleaseId));
        const profileId = Number(request.query.profileId);
        if (!release?.loop) throw new Refusal(404, 'NOT_FOUND');
        if (!account.profileIds.includes(profileId) || !holds(world(), profileId, release)) {
          throw new Refusal(403, 'FORBIDDEN');
        }
        return sendRange(request, reply, readAudio(release, release.duration), 'audio/mpeg');
      },
    );
  },
  resolvers: {
    Query: {
      ownedPaginatedItems: (_, { profileId, resource, ...page }, context) =>
        owned(context, profileId, resource, page),
      itemTrackPage: (_, { itemId }, context) => {
        const { world } = context;
        const release = releases(world).get(itemId);
        if (!release) throw notFound(`There is no item ${itemId}`);
        const { credits, notes, listeners, streams, shares } = collectingOf(itemId);
        const given = supportersOf(world, itemId);
        return {
          id: itemId,
          itemReleaseId: release.itemReleaseId,
          collaboration:
            credits.length > 0
              ? {
                  credits: notes ?? null,
                  collaborators: credits.map((handle) => {
                    const person = demoPerson(world, handle);
                    return { ...person, profileId: person.id, displayName: person.name };
                  }),
                }
              : null,
          supporters: () => itemSupporters(context, itemId, {}),
          featuredIn: () => wallsWith(context, PREVIEW, (id) => releaseOf(world, id)?.id === itemId),
          statistics: {
            amountSpent: given.reduce((sum, { amountSpent }) => sum + amountSpent, 0),
            collections: given.length,
            collectors: given.length,
            comments: 0,
            listeners,
            shares,
            streams,
          },
        };
      },
      itemSupporters: (_, { itemId, sort, ...page }, context) => itemSupporters(context, itemId, page, sort),
      itemGrids: (_, { itemId, ...page }, context) =>
        wallsWith(context, page, (id) => releaseOf(context.world, id)?.id === itemId),
      checkProfileItem: (_, { itemId }, context) => {
        const { world } = context;
        const own = actingProfile(context);
        const release = releases(world).get(itemId);
        if (!release) throw notFound(`There is no item ${itemId}`);
        const top = topSupporterOf(world, itemId);
        return {
          amountSpent: supportBy(world, own, itemId)?.amountSpent ?? 0,
          status: statusOf(world, own, release),
          options: optionsOf(world, own, itemId),
          topSupporter: top ? describeSupporter(context, top) : null,
        };
      },
      ownedProfileItemRelease: (_, { itemReleaseId }, context) => {
        const release = releaseOf(context.world, itemReleaseId);
        const given = release && supportBy(context.world, actingProfile(context), release.id);
        return given ? describeSupportedItem(context.world, given) : null;
      },
      grid: (_, { profileId }, context) => describeWall(context, profileId),
      publicProfileGrids: (_, { profileId, ...page }, context) => wallsOfArtist(context, profileId, page),
      collectorProfile: (_, { profileId }, { world }) => {
        const hung = wallOf(world, profileId).map(({ itemReleaseId }) => itemReleaseId);
        const tracks = ownedItems(world, profileId, 'Track');
        return {
          statistics: {
            placedCollectablesInGrid: hung.length,
            unplacedCollectablesInGrid: tracks.filter((id) => !hung.includes(id)).length,
          },
        };
      },
      publicProfileSupportedItems: (_, { profileId, ...page }, { world }) =>
        paginated(supportedItems(world, profileId), page, (given) => describeSupportedItem(world, given)),
      publicProfileArtistSupporters: (_, { profileId, ...page }, context) =>
        paginated(artistSupporters(context.world, profileId), page, (given) =>
          describeArtistSupport(context, given, 'profileId'),
        ),
      publicProfileSupportedArtists: (_, { profileId, ...page }, context) =>
        paginated(supportedArtists(context.world, profileId), page, (given) =>
          describeArtistSupport(context, given, 'artistId'),
        ),
    },
    PublicProfilePage: {
      grid: ({ isArtist, profile }, _args, context) => (isArtist ? null : describeWall(context, profile.id)),
      ownedTracks: ({ profile }, _args, context) => owned(context, profile.id, 'Track', PREVIEW),
      ownedAlbums: ({ profile }, _args, context) => owned(context, profile.id, 'Album', PREVIEW),
      topSupportedArtists: ({ profile }, _args, context) =>
        supportedArtists(context.world, profile.id)
          .slice(0, PREVIEW.take)
          .map((given) => describeArtistSupport(context, given, 'artistId')),
      topSupportedItems: ({ profile }, _args, { world }) =>
        supportedItems(world, profile.id)
          .slice(0, PREVIEW.take)
          .map((given) => describeSupportedItem(world, given)),
      supporters: ({ profile }, _args, context) =>
        artistSupporters(context.world, profile.id)
          .slice(0, PREVIEW.take)
          .map((given) => describeArtistSupport(context, given, 'profileId')),
      featuredIn: ({ profile }, _args, context) => wallsOfArtist(context, profile.id, PREVIEW),
    },
    ProfileStatistics: {
      collectors: ({ profileId }, _args, { world }) => artistSupporters(world, profileId).length,
      releases: ({ profileId }, _args, { world }) =>
        [...releases(world).values()].filter(({ artistId }) => artistId === profileId).length,
      collectedItems: ({ profileId }, _args, { world }) => supportedItems(world, profileId).length,
      featuredIn: ({ profileId }, _args, { world }) => findWalls(world, isBy(world, profileId)).length,
    },
    Mutation: {
      purchaseItemRelease: (_, { input }, context) => purchase(context, input),
      claimItemRelease: (_, { input }, context) => claim(context, input),
      gridAddItemRelease: changeWall((wall, input: Placed) => [...wall, input]),
      gridReplace: changeWall((_wall, input: { itemReleases: Placed[] }) => input.itemReleases),
      gridReplaceItemRelease: changeWall((wall, input: Placed) =>
        wall.map((placed) => (placed.position === input.position ? input : placed)),
      ),
      gridRemoveItemRelease: changeWall((wall, input: Placed) =>
        wall.filter((placed) => !isAt(placed, input)),
      ),
    },
  },
};
