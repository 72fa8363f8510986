import { testBridge } from '#/platform/test-bridge';
import type { Place } from './types';

export type { Place };

let place: Place | null = { city: 'Porto', isoCountryCode: 'PT' };

testBridge.expose('setPlace', (next: Place | null) => {
  place = next;
});

/** Browsers know no city names, so the stand-in is always in the same place. */
export const findPlace = async (): Promise<Place | null> => place;
