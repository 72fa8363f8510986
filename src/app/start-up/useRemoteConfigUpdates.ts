import { useEffect } from 'react';

import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';

/** Values that change remotely reach the running app. */
export function useRemoteConfigUpdates() {
  const { subscribeRemoteListener } = useFirebaseRemoteConfig();
  useEffect(() => subscribeRemoteListener(), [subscribeRemoteListener]);
}
