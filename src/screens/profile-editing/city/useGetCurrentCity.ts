import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { Permission, useDevicePermissions } from '#/hooks/permissions/useDevicePermissions';
import { findPlace } from '#/platform/location';

interface Options {
  enabled?: boolean;
  onSuccess(city: string): void;
}

/** Finds out once which city the device is in, if the person allows that. */
export function useGetCurrentCity({ enabled = true, onSuccess }: Options) {
  const { doPermissionRequest } = useDevicePermissions();
  const [currentCity, setCurrentCity] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const hasAsked = useRef(false);

  const find = useEffectEvent(async (isWanted: () => boolean) => {
    try {
      if (!(await doPermissionRequest(Permission.Location)) || !isWanted()) return;
      setIsLoading(true);
      const place = await findPlace();
      if (isWanted() && place?.city && place.isoCountryCode) {
        setCurrentCity(place.city);
        onSuccess(place.city);
      }
    } catch (error) {
      LoggerService.debug('Error getting current city', { error });
    }
    setIsLoading(false);
  });

  useEffect(() => {
    if (!enabled || hasAsked.current) return undefined;
    let isMounted = true;
    hasAsked.current = true;
    void find(() => isMounted);
    return () => void (isMounted = false);
  }, [enabled]);

  return { currentCity, isLoading };
}
