import { differenceInDays } from 'date-fns/differenceInDays';

import type { ShareItemScreenType } from '#/hooks/sharing/useShareAnalytics';
import { Color } from '#/theme/Color';
import type { AnyItem, SupportedItem } from '#/transformers/item/types';

/** A release that the person has collected, and their place among its collectors. */
export interface CollectedItem {
  item: AnyItem;
  support: Omit<SupportedItem, 'item'>;
  isCollaborator: boolean;
  /** Nobody has given more for it. */
  isBiggestSupporter: boolean;
}

const NEW_FOR_DAYS = 7;

/** The first one that applies. */
export function chooseScreenType({
  item,
  support,
  isCollaborator,
  isBiggestSupporter,
}: CollectedItem): ShareItemScreenType {
  if (isCollaborator) {
    const isNew = differenceInDays(Date.now(), item.releaseDate) < NEW_FOR_DAYS;
    return isNew ? 'COLLABORATOR_NEW_RELEASE' : 'COLLABORATOR_RELEASE';
  }
  if (isBiggestSupporter) return 'TOP_COLLECTOR';
  return support.supporterNumber === 1 ? 'FIRST_COLLECTOR' : 'COLLECTOR';
}

interface TierLook {
  /** Opaque, since a picture without transparency is made of it. */
  ground: string;
  isDark: boolean;
}

const LOOKS: Record<number, TierLook> = {
  1: { ground: Color.WHITE_5_SOLID, isDark: false },
  2: { ground: Color.BLACK, isDark: true },
};
const HIGHEST: TierLook = { ground: Color.BLUE, isDark: true };

export const calculateSupportTier = (tier: number | null) => LOOKS[tier ?? 1] ?? HIGHEST;
