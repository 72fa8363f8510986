import { useEffect, useState, type PropsWithChildren } from 'react';

import { useActiveProfile, useUserId } from '#/hooks/user/useUser';
import { AmplitudeService } from '#/services/analytics/AmplitudeService';

/** Starts the second analytics service and tells it who uses the app. */
export function SessionReplayProvider({ children }: PropsWithChildren) {
  const [isReady, setIsReady] = useState(false);
  const profile = useActiveProfile();
  const userId = useUserId();

  useEffect(() => {
    void AmplitudeService.configure().then(() => setIsReady(true));
  }, []);

  const profileId = profile?.id;
  const email = profile?.email;
  useEffect(() => {
    if (isReady && userId && profileId) AmplitudeService.identify(userId, profileId, email);
  }, [isReady, userId, profileId, email]);

  return children;
}
