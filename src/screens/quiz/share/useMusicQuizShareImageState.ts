import { useAtom } from 'jotai';
import { useEffect, useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { MusicQuizShareImageAtom } from '#/states/MusicQuiz/quizShareAtoms';

const isAddress = (value: unknown): value is string | null => value === null || typeof value === 'string';

/** The preview images of shared links, read again at each visit. What can't be read changes nothing. */
export function useMusicQuizShareImageState() {
  const [musicQuizShareImage, setImage] = useAtom(MusicQuizShareImageAtom);
  const [isLoadingMusicQuizShareImage, setIsLoading] = useState(true);
  const { getShareMusicQuizImageUrl } = useFirebaseRemoteConfig();
  useEffect(() => {
    const read = async () => {
      const setting = await getShareMusicQuizImageUrl();
      if (!setting) throw new Error('There is no such setting');
      const { default: usual = null, worldCup = null } = setting;
      if (!isAddress(usual) || !isAddress(worldCup)) throw new Error('The setting holds no addresses');
      setImage({ default: usual, worldCup });
    };
    read()
      .catch((error) => LoggerService.error('Failed to get music quiz share image url', { error }))
      .finally(() => setIsLoading(false));
  }, [getShareMusicQuizImageUrl, setImage]);
  return { musicQuizShareImage, isLoadingMusicQuizShareImage };
}
