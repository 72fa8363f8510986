import { readSeeds } from '../../core/seeds';
import type {
  ChallengeActionType,
  ProductActivateAction,
  ProfileTaskType,
  RewardType,
  TimePeriod,
} from '../../core/schemaTypes';

interface Balance {
  balance: number;
  everReceived: number | null;
}

export interface ProductSeed {
  action: ProductActivateAction;
  left: number;
  refreshInMinutes: number | null;
}

export interface CreditAccountSeed extends Balance {
  everReceived: number;
  tastemaker: Balance | null;
  card:
    | { type: 'InitialEarnCard' | 'CompletedEarnCard'; currentProgress: number; targetProgress: number }
    | { type: 'CollectedEarnCard'; earningsBalance: number };
  progress: Partial<Record<ProfileTaskType, number>> | null;
  checklist?: Partial<Record<ChallengeActionType, number>>;
  /** Of this week's rewards. */
  claimedDays: number;
  lastClaimDaysAgo: number | null;
  invited: number;
  blast: ProductSeed;
  vuviv: ProductSeed & { startedMinutesAgo?: number; endsInMinutes?: number };
}

interface Allowance {
  allowance: number;
  every: TimePeriod;
}

interface Seeds {
  /** A reward for each day. */
  week: { type: RewardType; quantity: number }[];
  tasks: { type: ProfileTaskType; icon: string; title: string; goal: number; credits: number }[];
  checklist: { action: ChallengeActionType; goal: number; credits: number }[];
  creditsForInvite: number;
  blast: Allowance & { recipients: number; prices: { recipients: number; price: number }[] };
  vuviv: Allowance & { seconds: number; prices: { seconds: number; price: number }[] };
  /** A Blast with one of them fails the safety check. */
  refusedWords: string[];
  blastFaces: string[];
  blastAnswers: { by: string; afterSeconds: number; text: string }[];
  testAds: { title: string; text: string; seconds: number }[];
  accounts: Record<string, CreditAccountSeed>;
}

export const CREDITS = readSeeds<Seeds>(__dirname, 'credits');
