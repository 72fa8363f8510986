import { requireOptionalNativeModule } from 'expo';

import type { Place } from './types';

export type { Place };

interface Position {
  coords: { latitude: number; longitude: number };
}

interface LocationModule {
  getCurrentPositionAsync(options: {
    accuracy: number;
    mayShowUserSettingsDialog: boolean;
  }): Promise<Position>;
  reverseGeocodeAsync(coordinates: { latitude: number; longitude: number }): Promise<Place[]>;
}

const LOWEST_ACCURACY = 1;

/** A build may come without location services. */
const location = requireOptionalNativeModule<LocationModule>('ExpoLocation');

/** Where the device is, as exactly as a city needs it. The permission has to be granted before. */
export async function findPlace(): Promise<Place | null> {
  if (!location) throw new Error('This build has no location services');
  const { coords } = await location.getCurrentPositionAsync({
    accuracy: LOWEST_ACCURACY,
    mayShowUserSettingsDialog: false,
  });
  const [place] = await location.reverseGeocodeAsync({
    latitude: coords.latitude,
    longitude: coords.longitude,
  });
  return place ?? null;
}
