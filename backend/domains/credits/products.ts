import { actingProfile } from '../../core/acting';
import type { Context } from '../../core/domain';
import type { ActivateBlastInput, ActivateProductInput } from '../../core/schemaTypes';
import type { World } from '../../core/world';
import { actorOf } from '../accounts/state';
import { sendBlast, writeTo } from '../chats/direct';
import { demoPerson, people } from '../people/state';
import { CREDITS } from './seeds';
import { claimDay, purseOf, spendCredits, type Purse } from './state';

export const describeBlast = ({ blast }: Purse) => ({
  action: blast.action,
  remainingActivations: blast.left,
  settings: {
    periodicity: CREDITS.blast.every,
    nextRefresh: blast.refreshAt?.toISOString() ?? null,
    allowance: CREDITS.blast.allowance,
    recipients: CREDITS.blast.recipients,
  },
  prices: CREDITS.blast.prices,
});

export const describeVuviv = ({ vuviv }: Purse) => ({
  action: vuviv.action,
  remainingActivations: vuviv.left,
  startsAt: vuviv.startsAt?.toISOString() ?? null,
  endsAt: vuviv.endsAt?.toISOString() ?? null,
  refresh: {
    durationInSeconds: CREDITS.vuviv.seconds,
    periodicity: CREDITS.vuviv.every,
    nextRefresh: vuviv.refreshAt?.toISOString() ?? null,
    allowance: CREDITS.vuviv.allowance,
  },
  prices: CREDITS.vuviv.prices.map(({ seconds, price }) => ({ durationInSeconds: seconds, price })),
});

interface Start {
  creditAmount?: number | null;
  rewardId?: number | null;
}

/**
 * Takes what starting a product costs: a won reward, credits or a free start. Returns the reason when it
 * can't.
 */
function pay(world: World, profileId: number, kind: 'blast' | 'vuviv', { creditAmount, rewardId }: Start) {
  const purse = purseOf(world, profileId);
  const product = purse[kind];
  // What it is worth would follow from the price, which nobody has paid.
  if (rewardId && creditAmount) return 'CONDITIONS_NOT_MATCHING';
  if (rewardId) {
    const place = purse.week.findIndex((day) => day.rewardId === rewardId);
    const day = purse.week[place];
    const isOpen = day?.isWon && !day.claimedAt && CREDITS.week[place]!.type === kind.toUpperCase();
    if (!isOpen) return 'CONDITIONS_NOT_MATCHING';
    claimDay(world, purse, day);
    return null;
  }
  if (product.action === 'Disabled') return 'PRODUCT_NOT_ENABLED';
  if (creditAmount) {
    const isOffered = CREDITS[kind].prices.some(({ price }) => price === creditAmount);
    if (product.action !== 'Purchase' || !isOffered) return 'CONDITIONS_NOT_MATCHING';
    return spendCredits(world, profileId, creditAmount) ? null : 'INSUFFICIENT_BALANCE';
  }
  if (product.left === 0) return 'CONDITIONS_NOT_MATCHING';
  product.left--;
  if (product.left === 0) product.action = 'Purchase';
  return null;
}

const isAllowed = (message: string) =>
  !CREDITS.refusedWords.some((word) => message.toLowerCase().includes(word));

/** Some of those who got the Blast write back. */
function letPeopleAnswer({ world }: Context, profileId: number) {
  for (const { by, afterSeconds, text } of CREDITS.blastAnswers) {
    const person = demoPerson(world, by);
    const write = () => {
      try {
        writeTo(
          { world, account: actorOf(world, person) },
          { profileId: person.id, recipientProfileId: profileId, message: text },
        );
      } catch {
        // Whoever may not write to the sender doesn't reply.
      }
    };
    setTimeout(write, afterSeconds * 1000).unref();
  }
}

export function startBlast(context: Context, input: ActivateBlastInput) {
  const { world } = context;
  const profileId = actingProfile(context);
  const refuse = (errorCode: string) => ({
    success: false,
    errorCode,
    pictures: null,
    processed: describeBlast(purseOf(world, profileId)),
  });
  if (!people(world).byId.get(profileId)?.isVerified) return refuse('USER_NOT_VERIFIED');
  if (!input.message.trim()) return refuse('CONDITIONS_NOT_MATCHING');
  if (!isAllowed(input.message)) return refuse('CONTENT_MODERATION_FAILED');
  const refusal = pay(world, profileId, 'blast', input);
  if (refusal) return refuse(refusal);

  const { recipients } =
    CREDITS.blast.prices.find(({ price }) => price === input.creditAmount) ?? CREDITS.blast;
  const reached = sendBlast(context, {
    message: input.message.trim(),
    chosen: input.selectedProfileIds ?? [],
    others: CREDITS.blastFaces.map((handle) => demoPerson(world, handle)),
    most: recipients,
  });
  letPeopleAnswer(context, profileId);
  const pictures = reached.flatMap(({ picture }) => picture ?? []);
  return { success: true, errorCode: null, pictures, processed: describeBlast(purseOf(world, profileId)) };
}

export function startVuviv(context: Context, input: ActivateProductInput | null | undefined) {
  const { world } = context;
  const profileId = actingProfile(context);
  const purse = purseOf(world, profileId);
  const errorCode = pay(world, profileId, 'vuviv', input ?? {});
  if (!errorCode) {
    const bought = CREDITS.vuviv.prices.find(({ price }) => price === input?.creditAmount);
    const now = world.clock.now();
    purse.vuviv.startsAt = now;
    purse.vuviv.endsAt = new Date(now.getTime() + (bought?.seconds ?? CREDITS.vuviv.seconds) * 1000);
  }
  return { success: !errorCode, errorCode, activated: describeVuviv(purse) };
}
