import { Accuracy, getCurrentPositionAsync, reverseGeocodeAsync } from 'expo-location';

import type { Place } from './types';

export type { Place };

/** Where the device is, as exactly as a city needs it. The permission has to be granted before. */
export async function findPlace(): Promise<Place | null> {
  const { coords } = await getCurrentPositionAsync({
    accuracy: Accuracy.Lowest,
    mayShowUserSettingsDialog: false,
  });
  const [place] = await reverseGeocodeAsync(coords);
  return place ?? null;
}
