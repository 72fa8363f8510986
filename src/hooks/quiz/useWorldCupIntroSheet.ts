import { useAtom } from 'jotai';
import { useCallback } from 'react';

import { openOverTabs } from '#/navigation/openOverTabs';
import { WorldCupIntroSheetSeenAtom } from '#/states/MusicQuiz/worldCupAtoms';
import { useWorldCupQuizFeatureFlag } from './useWorldCupQuizFeatureFlag';

const navigateToWorldCupIntroSheet = () => openOverTabs('WorldCupIntroSheet');

/**
 * Opens the sheet by itself, at most once on a device. The function keeps its identity until the event begins
 * or the sheet has been seen: each new one is another try.
 */
export function useWorldCupIntroSheet() {
  const { isWorldCupQuizEnabled } = useWorldCupQuizFeatureFlag();
  const [seenAt, setSeenAt] = useAtom(WorldCupIntroSheetSeenAtom);
  const hasSeen = seenAt !== null;

  const openWorldCupIntroSheet = useCallback(() => {
    if (!isWorldCupQuizEnabled || hasSeen) return false;
    setSeenAt(new Date().toISOString());
    navigateToWorldCupIntroSheet();
    return true;
  }, [isWorldCupQuizEnabled, hasSeen, setSeenAt]);
  return { openWorldCupIntroSheet };
}

export function useWorldCupIntroSheetTabLongPress(): { onLongPress?: () => void } {
  const { isWorldCupQuizEnabled } = useWorldCupQuizFeatureFlag();
  return { onLongPress: isWorldCupQuizEnabled ? navigateToWorldCupIntroSheet : undefined };
}
