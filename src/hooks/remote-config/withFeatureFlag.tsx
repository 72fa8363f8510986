import { useEffect, useState, type ComponentType, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { useFirebaseRemoteConfig, type RemoteConfigAccessor } from './useFirebaseRemoteConfig';

/** Shows a component only while a remote flag is on; children, if given, stand in its place until then. */
export function withFeatureFlag<Props extends object>(
  Component: ComponentType<Props>,
  accessorName: RemoteConfigAccessor,
  mapper: (value: unknown) => boolean = (value) => value === true,
) {
  function WithFeatureFlag(props: PropsWithChildren<Props>) {
    const [isEnabled, setIsEnabled] = useState(false);
    const accessor = useFirebaseRemoteConfig()[accessorName];
    const { isOfflineMode } = useOfflineMode();

    useEffect(() => {
      let isCurrent = true;
      const check = async () => {
        try {
          const value = await accessor();
          if (isCurrent) setIsEnabled(mapper(value));
        } catch (error) {
          LoggerService.error('Error checking feature flag', { error });
          if (isCurrent) setIsEnabled(false);
        }
      };
      void check();
      return () => {
        isCurrent = false;
      };
      // Without a connection the value may have been missing.
    }, [accessor, isOfflineMode]);

    return isEnabled ? <Component {...props} /> : (props.children ?? null);
  }

  WithFeatureFlag.displayName = `WithFeatureFlag(${Component.displayName || Component.name || 'Component'})`;
  return WithFeatureFlag;
}
