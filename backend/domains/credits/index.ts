import { actingProfile } from '../../core/acting';
import { takeAnswer } from '../../core/control';
import type { Domain } from '../../core/domain';
import { Refusal } from '../../core/rest';
import type { World } from '../../core/world';
import { describeBlast, describeVuviv, startBlast, startVuviv } from './products';
import { CREDITS } from './seeds';
import { claimDay, countTask, earnCredits, openDayOf, purseOf, type Purse } from './state';

/** In minutes; Kiritimati has it. */
const FURTHEST_OFFSET = 14 * 60;

const describeBalance = (balance: number, historicalTotal: number | null) => ({ balance, historicalTotal });

function describeWeek({ week }: Purse) {
  const tasks = CREDITS.week.map(({ type, quantity }, place) => {
    const { rewardId, claimedAt, isWon } = week[place]!;
    return {
      challengeTaskId: rewardId,
      actionType: 'CONFIRM_SIGN_IN' as const,
      goal: 1,
      position: place + 1,
      progress: claimedAt || isWon ? 1 : 0,
      reward: {
        rewardId,
        type,
        quantity,
        state: claimedAt ? ('CLAIMED' as const) : ('UNCLAIMED' as const),
        validUntil: null,
        claimedAt,
      },
    };
  });
  return { challengeCampaignId: 'DailyRewards' as const, name: 'Daily Rewards', tasks, reward: null };
}

function describeChecklist({ checklist }: Purse) {
  if (!checklist) return null;
  const tasks = CREDITS.checklist.map(({ action, goal, credits }, place) => ({
    challengeTaskId: place + 1,
    actionType: action,
    goal,
    position: place + 1,
    progress: checklist[action] ?? 0,
    reward: {
      rewardId: null,
      type: 'CREDIT' as const,
      quantity: credits,
      state: (checklist[action] ?? 0) >= goal ? ('CLAIMED' as const) : ('UNCLAIMED' as const),
      validUntil: null,
      claimedAt: null,
    },
  }));
  return { challengeCampaignId: 'OnboardingRewards' as const, name: 'First steps', tasks, reward: null };
}

const describeTasks = ({ progress }: Purse) =>
  progress &&
  CREDITS.tasks.map(({ type, icon, title, goal, credits }) => {
    const done = progress[type] ?? 0;
    const isCompleted = done >= goal;
    return {
      type,
      icon,
      title,
      state: isCompleted ? ('COMPLETED' as const) : ('IN_PROGRESS' as const),
      progress: done,
      goal,
      creditAmount: credits,
    };
  });

/** Whether this report has won the day's reward. One that has to be used stays open until then. */
function winDay(world: World, profileId: number, utcOffset = NaN) {
  // The person's own midnight also begins a new week.
  if (Math.abs(utcOffset) <= FURTHEST_OFFSET) purseOf(world, profileId).utcOffset = utcOffset;
  const purse = purseOf(world, profileId);
  const place = openDayOf(world, purse);
  const day = purse.week[place];
  if (!day || day.isWon) return false;
  day.isWon = true;
  const { type, quantity } = CREDITS.week[place]!;
  if (type !== 'CREDIT') return true;
  claimDay(world, purse, day);
  earnCredits(world, profileId, quantity);
  return true;
}

export const creditsDomain: Domain = {
  name: 'credits',
  resolvers: {
    Query: {
      getProfileBalances: (_, { profileId }, context) => {
        const { credits, everReceived, tastemaker } = purseOf(
          context.world,
          actingProfile(context, profileId),
        );
        return {
          credits: describeBalance(credits, everReceived),
          tastemaker: tastemaker && describeBalance(tastemaker.balance, tastemaker.everReceived),
        };
      },
      earnPage: (_, { profileId }, context) => {
        const purse = purseOf(context.world, actingProfile(context, profileId));
        const { type, ...card } = purse.card;
        return {
          card: { __typename: type, ...card } as never,
          tasks: describeTasks(purse),
          inviteFriends: { inviteCount: purse.invited, inviteCreditAmount: CREDITS.creditsForInvite },
          dailyRewards: describeWeek(purse),
          onboardingChecklist: describeChecklist(purse),
        };
      },
      getChallenge: (_, { profileId, challengeCampaignId }, context) => {
        const purse = purseOf(context.world, actingProfile(context, profileId));
        return challengeCampaignId === 'DailyRewards' ? describeWeek(purse) : describeChecklist(purse);
      },
      accountProductBlast: (_, _args, context) =>
        describeBlast(purseOf(context.world, actingProfile(context))),
      accountProductVuviv: (_, _args, context) =>
        describeVuviv(purseOf(context.world, actingProfile(context))),
    },
    Mutation: {
      adWatched: (_, { input }, context) => {
        const profileId = actingProfile(context, input.profileId);
        if (input.adSource === 'EARN') countTask(context.world, profileId, 'ADS_WATCHED');
        return { success: true };
      },
      reportChallengeAction: (_, { input }, context) => {
        const profileId = actingProfile(context, input.profileId);
        const isClaim = input.actionType === 'CONFIRM_SIGN_IN';
        return { success: !isClaim || winDay(context.world, profileId, context.utcOffset) };
      },
      activateProductBlast: (_, { input }, context) => startBlast(context, input),
      activateProfileProductVuviv: (_, { input }, context) => startVuviv(context, input),
    },
  },
  /** The ad network: `POST /control/next` with the operation "/services/ads" lets it fail, or have nothing to show. */
  routes(server, world) {
    server.get<{ Params: { adUnitId: string } }>('/services/ads/:adUnitId', async ({ params }, reply) => {
      const planned = await takeAnswer(world(), '/services/ads');
      if (planned?.answer === 'refuse') return reply.code(204).send();
      if (planned && planned.answer !== 'delay') throw new Refusal(500, 'AD_NETWORK_FAILED');
      const { testAds } = CREDITS;
      const ad = testAds[Math.floor(world().clock.now().getTime() / 1000) % testAds.length]!;
      return { adUnitId: params.adUnitId, networkName: 'Test network', revenue: 0.002, ...ad };
    });
  },
};
