import { Accuracy, getCurrentPositionAsync, reverseGeocodeAsync } from 'expo-location';

import type { Place } from './types';

export type { Place };

/** Where the device is, accurate to the city. The permission has to be granted first. */
export async function findPlace(): Promise<Place | null> {
  const { coords } = await getCurrentPositionAsync({
    accuracy: Accuracy.Lowest,
    mayShowUserSettingsDialog: false,
  });
  const [place] = await reverseGeocodeAsync(coords);
  if (!place) return null;
  const { city, subregion, isoCountryCode } = place;
  // Brazilian addresses name their city where others name a district.
  return { city: city ?? (isoCountryCode === 'BR' ? subregion : null), isoCountryCode };
}
