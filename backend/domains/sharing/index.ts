import { accountOf, actingProfile } from '../../core/acting';
import type { Domain } from '../../core/domain';
import type { InviteFriendsGateContext } from '../../core/schemaTypes';
import { worldState, type World } from '../../core/world';
import { bringNews } from '../notifications/news';
import { demoIdOf } from '../people/seeds';
import { requirePersonByHandle } from '../people/view';

/** How many friends have joined by somebody's invitation. */
const INVITED: Record<string, number> = { 'ravi.wav': 2, ines: 11, greta: 1, idris: 3 };

const REQUIRED: Record<InviteFriendsGateContext, number> = {
  DailyRewards: 3,
  DspRecentlyPlayed: 3,
  LocationFiltering: 3,
  MusicQuizLives: 3,
  ProfileViewers: 3,
  Stories: 3,
};

const invites = worldState(
  () => new Map(Object.entries(INVITED).map(([handle, count]) => [demoIdOf(handle), count])),
);

const invitesOf = (world: World, profileId: number) => invites(world).get(profileId) ?? 0;

/** Whether enough invited friends have joined to open a feature. */
export const isGateMet = (world: World, profileId: number, gate: InviteFriendsGateContext) =>
  invitesOf(world, profileId) >= REQUIRED[gate];

/** Somebody has joined by an invitation. */
const addInvite = (world: World, profileId: number) =>
  invites(world).set(profileId, invitesOf(world, profileId) + 1);

/** The parameters that carry the ids of what is shared, in the order of their numbers. */
const SUBS = [
  'referral',
  'itemReleaseId',
  'publicProfileId',
  'campaign',
  'chatChannelId',
  'quizSubjectId',
  'itemId',
  'feedPostId',
];

export const sharingDomain: Domain = {
  name: 'sharing',
  resolvers: {
    Query: {
      inviteFriendsPage: (_, _args, context) => {
        const currentInvites = invitesOf(context.world, actingProfile(context));
        const gates = Object.entries(REQUIRED).map(([gate, requiredInvites]) => ({
          context: gate,
          requiredInvites,
          met: currentInvites >= requiredInvites,
        }));
        return { currentInvites, gates };
      },
      userAttributionLink: (_, { reason, content }, context) => {
        const own = accountOf(context).profileIds[0];
        const host = reason === 'referral' ? 'refer' : 'listen';
        const known = Object.entries({ ...content, ...(reason === 'referral' && { referral: String(own) }) });
        return {
          url: `https://${host}.oblune.test/`,
          path: reason === 'chatChannel' ? 'chatRoom' : reason,
          oneLinkId: `oblune-${host}`,
          forceDeeplink: true,
          subs: Object.fromEntries(
            known.flatMap(([name, value]) =>
              SUBS.includes(name) ? [[`deep_link_sub${SUBS.indexOf(name) + 1}`, String(value)]] : [],
            ),
          ),
        };
      },
    },
  },
  routes(server, world) {
    /** A friend of the profile joins by its invitation: `{ handle: 'ravi.wav' }`. It is told `who` has. */
    server.post<{ Body: { handle?: string; who?: string } }>('/control/friend-joins', ({ body }) => {
      const { id } = requirePersonByHandle(world(), body?.handle ?? '');
      addInvite(world(), id);
      if (body.who)
        bringNews(world(), 'joinedByInvitation', { by: requirePersonByHandle(world(), body.who).id, to: id });
      return { currentInvites: invitesOf(world(), id) };
    });
  },
};
