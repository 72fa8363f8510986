import { useEffect, useEffectEvent, useState } from 'react';

import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import type { TranslationKey } from '#/localization/translator';

const PREPARING = [
  'pickingSongs',
  'warmingSpeakers',
  'loadingRound',
  'shufflingPlaylist',
  'mixingBeats',
  'almostReady',
] as const;
const SLOW = [
  'reachingServer',
  'networkSlow',
  'stillConnecting',
  'waitingOnNetwork',
  'hangTightNetwork',
] as const;
const LABELS = [...PREPARING, ...SLOW];

const PREPARING_MS = 5000;
const SLOW_MS = 10_000;
const TOAST_MS = 4000;

/** The labels show once; those about a slow network repeat until the download ends. */
const nextLabel = (index: number) => (index + 1 < LABELS.length ? index + 1 : PREPARING.length);

export function useQuizDownloadLoadingLabel(isDownloading: boolean): TranslationKey | null {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const [index, setIndex] = useState(0);
  const isSlow = index >= PREPARING.length;

  useEffect(() => {
    if (!isDownloading) return;
    const timer = setTimeout(() => setIndex(nextLabel), isSlow ? SLOW_MS : PREPARING_MS);
    return () => clearTimeout(timer);
  }, [isDownloading, index, isSlow]);

  // The next download starts over.
  useEffect(() => {
    if (isDownloading) return () => setIndex(0);
  }, [isDownloading]);

  const explain = useEffectEvent(() =>
    showToast({ title: t('musicQuiz.bestResult.poorConnectionToast') }, TOAST_MS),
  );
  useEffect(() => {
    if (isSlow) explain();
  }, [isSlow]);

  return isDownloading ? `musicQuiz.bestResult.startButton.loading.${LABELS[index]!}` : null;
}
