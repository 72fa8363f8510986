import { useEffect, useState } from 'react';

import { useLocalization } from '#/hooks/localization/useLocalization';
import type { TranslationKey } from '#/localization/translator';

const LABELS = [
  'gettingReady',
  'hangTight',
  'syncing',
  'pullingIn',
  'bringingIn',
  'workingOnIt',
  'polishing',
  'makingShine',
  'tuningDetails',
  'finalTouches',
  'almostThere',
  'wrappingUp',
  'nearlyDone',
  'justAboutReady',
  'anySecondNow',
] as const;

const FIRST_AFTER_MS = 6000;
/** Each label stays a little longer than the one before. */
const SLOWER_BY_MS = 500;

/** Changing labels for long waits; none at first. */
export function useVideoProcessingLabel(active: boolean): string | null {
  const { t } = useLocalization();
  const [shown, setShown] = useState(-1);
  useEffect(() => {
    const next = shown + 1;
    if (!active || next === LABELS.length) return;
    const timer = setTimeout(() => setShown(next), FIRST_AFTER_MS + SLOWER_BY_MS * next);
    return () => clearTimeout(timer);
  }, [active, shown]);

  const label = active && LABELS[shown];
  return label
    ? t(`addMusicFeedPostStack.videoPreview.processingLabels.${label}` satisfies TranslationKey)
    : null;
}
