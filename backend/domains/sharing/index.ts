import { createHash } from 'node:crypto';

import { accountOf, actingProfile } from '../../core/acting';
import type { Account, Domain } from '../../core/domain';
import type { InviteFriendsGateContext } from '../../core/schemaTypes';
import { worldState, type World } from '../../core/world';
import { accounts } from '../accounts/state';
import { CREDITS } from '../credits/seeds';
import { earnCredits, purseOf } from '../credits/state';
import { bringNews } from '../notifications/news';
import { people } from '../people/state';
import { requirePersonByHandle } from '../people/view';

const REQUIRED: Record<InviteFriendsGateContext, number> = {
  DailyRewards: 3,
  DspRecentlyPlayed: 3,
  LocationFiltering: 3,
  MusicQuizLives: 3,
  ProfileViewers: 3,
  Stories: 3,
};

/** Whether enough invited friends have joined to open a feature. */
export const isGateMet = (world: World, profileId: number, gate: InviteFriendsGateContext) =>
  purseOf(world, profileId).invited >= REQUIRED[gate];

function friendJoins(world: World, inviter: number, who?: number) {
  purseOf(world, inviter).invited++;
  earnCredits(world, inviter, CREDITS.creditsForInvite);
  if (who !== undefined) bringNews(world, 'joinedByInvitation', { by: who, to: inviter });
}

/** By address, unreadably: it stays when somebody deletes their account, so that nobody joins twice. */
const joined = worldState(() => new Set<string>());

/** Somebody new has a profile. A link names who invited them by id. */
export function thankInviter(world: World, { email, referrer }: Account, who: number) {
  const address = createHash('sha256').update(email).digest('hex');
  if (joined(world).has(address)) return;
  joined(world).add(address);
  const [, accountId] = /^account-(\d+)$/.exec(referrer ?? '') ?? [];
  const profileId = accountId ? accounts(world).byId.get(Number(accountId))?.profileIds[0] : Number(referrer);
  const inviter = [...people(world).byId.values()].find(
    ({ id, referralCode }) => id === profileId || referrer === referralCode,
  );
  if (inviter && inviter.id !== who && !inviter.isDeleted) friendJoins(world, inviter.id, who);
}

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
        const { invited: currentInvites } = purseOf(context.world, actingProfile(context));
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
      friendJoins(world(), id, body.who ? requirePersonByHandle(world(), body.who).id : undefined);
      return { currentInvites: purseOf(world(), id).invited };
    });
  },
};
