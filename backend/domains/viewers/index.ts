import { actingProfile } from '../../core/acting';
import type { Context, Domain } from '../../core/domain';
import { pageOf } from '../../core/lists';
import type { World } from '../../core/world';
import { joinedChannels, viewChatRoom } from '../chats/rooms';
import { noteSeen } from '../discovery/state';
import { releases } from '../music/state';
import { bringNews } from '../notifications/news';
import { ageOf } from '../people/ages';
import { demoHandleOf, demoIdOf } from '../people/seeds';
import { areParted, demoPerson } from '../people/state';
import { publicProfile, requirePerson } from '../people/view';
import { isGateMet } from '../sharing';
import { blurredPicture } from './blurredPicture';
import { VIEWERS, type ViewersSeed } from './seeds';
import { addView, audienceOf, type Visit } from './state';

const TOP = 5;

const firstRoomOf = (context: Context, profileId: number) =>
  joinedChannels(context.world, profileId, 'ARTIST')
    .slice(0, 1)
    .map((channel) => viewChatRoom(channel, context));

function describeViewer(context: Context, { viewerId, viewedAt, promptPlayed }: Visit) {
  const { world } = context;
  const person = requirePerson(context, viewerId);
  const { city, isFollowing, friendshipStatus, musicScore } = publicProfile(person, context);
  return {
    ...person,
    profileId: viewerId,
    displayName: person.name,
    viewedAt,
    age: person.showAge ? ageOf(person, world.clock.now()) : null,
    city,
    isFollowing,
    friendshipStatus,
    musicScore,
    context: promptPlayed
      ? {
          __typename: 'ProfileViewPromptTrack',
          promptTrackId: promptPlayed,
          trackCover: releases(world).get(promptPlayed)!.artworkUrl,
        }
      : null,
    chatChannels: () => firstRoomOf(context, viewerId),
  };
}

/** Whether the profile may not know yet who has looked at it. */
const isSecret = (world: World, profileId: number, { isLocked }: Visit) =>
  isLocked && !isGateMet(world, profileId, 'ProfileViewers');

/** For a locked viewer, neither name nor id nor sharp picture leaves the backend. */
function describeFrequent(context: Context, visit: Visit) {
  const { world } = context;
  const { viewerId, viewedAt, views } = visit;
  const { name, picture, isOnline } = requirePerson(context, viewerId);
  const isHidden = isSecret(world, actingProfile(context), visit);
  return {
    profileId: isHidden ? null : viewerId,
    displayName: isHidden ? null : name,
    picture: () => (isHidden ? blurredPicture(world, picture) : picture),
    viewCount: views,
    lastViewedAt: viewedAt,
    isOnline: !isHidden && isOnline,
  };
}

/** The cards name nobody, so they show no face either: the profile does, to which they lead. */
const describeAdmirer = (context: Context, visit: Visit) => ({
  ...describeFrequent(context, visit),
  picture: () => blurredPicture(context.world, requirePerson(context, visit.viewerId).picture),
});

type Requests = Extract<ViewersSeed['admirers'], { kind: 'requests' }>;

const describeRequest = (context: Context, { by, minutesAgo, tags, room }: Requests['items'][number]) => {
  const { world } = context;
  const { id, name, picture } = demoPerson(world, by);
  const shared = joinedChannels(world, id, 'ARTIST').find(
    (channel) => room && channel.room?.artistIds.includes(demoIdOf(room)),
  );
  return {
    profileId: id,
    displayName: name,
    picture: () => blurredPicture(world, picture),
    unlockedPicture: picture,
    requestedAt: world.clock.ago({ minutes: minutesAgo }),
    chatChannel: shared ? viewChatRoom(shared, context) : null,
    tags: tags.map((tag, index) => {
      const [emoji = '', ...words] = tag.split(' ');
      return { id: index + 1, groupId: 1, emoji, name: words.join(' ') };
    }),
  };
};

/** Whoever is blocked is no longer shown, though their visits count. */
const visitsTo = (world: World, profileId: number) =>
  audienceOf(world, profileId).visits.filter(({ viewerId }) => !areParted(world, profileId, viewerId));

function describeAdmirers(context: Context, { admirers }: ViewersSeed) {
  if (admirers.kind === 'requests') {
    const items = admirers.items.map((request) => describeRequest(context, request));
    return { __typename: 'SecretAdmirerMessageRequestList', items };
  }
  const ids = admirers.items.map(demoIdOf);
  const items = visitsTo(context.world, actingProfile(context))
    .filter(({ viewerId }) => ids.includes(viewerId))
    .map((visit) => describeAdmirer(context, visit));
  return { __typename: 'SecretAdmirerViewerList', items };
}

export const viewersDomain: Domain = {
  name: 'viewers',
  resolvers: {
    Query: {
      secretAdmirers: (_, { profileId }, context) => {
        const seed = VIEWERS[demoHandleOf(actingProfile(context, profileId))];
        return seed ? { count: seed.admirers.count, data: describeAdmirers(context, seed) } : null;
      },
    },
    Profile: {
      statistics: ({ id }: { id: number }) => ({ profileId: id }) as object,
      topViewers: ({ id }: { id: number }, _args, context) =>
        visitsTo(context.world, id)
          .filter(({ views }) => views > 1)
          .sort((one, other) => other.views - one.views)
          .slice(0, TOP)
          .map((visit) => describeFrequent(context, visit)),
      viewers: ({ id }: { id: number }, page, context) =>
        pageOf(
          visitsTo(context.world, id).filter((visit) => !isSecret(context.world, id, visit)),
          page,
        ).map((visit) => describeViewer(context, visit)),
      viewersCount: ({ id }: { id: number }, { dateFrom, dateTo }, { world }) =>
        audienceOf(world, id).visits.filter(
          ({ viewedAt }) =>
            Date.parse(viewedAt) >= Date.parse(dateFrom) && Date.parse(viewedAt) <= Date.parse(dateTo),
        ).length,
    },
    ProfileStatistics: {
      viewers: ({ profileId }, _args, { world }) => audienceOf(world, profileId).total,
    },
    Mutation: {
      profileView: (_, { input: { profileId, viewedProfileId, viewedFrom } }, context) => {
        const own = actingProfile(context, profileId);
        requirePerson(context, viewedProfileId);
        if (viewedFrom === 'Home') noteSeen(context.world, own, viewedProfileId);
        if (viewedProfileId !== own) {
          const visit = addView(context.world, viewedProfileId, own);
          bringNews(context.world, 'profileViewed', {
            by: own,
            to: viewedProfileId,
            isAnonymous: isSecret(context.world, viewedProfileId, visit),
          });
        }
        return { success: true };
      },
    },
  },
};
