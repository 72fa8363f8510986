import { Accelerometer } from 'expo-sensors';

import { createShakeDetector } from './detectShake';

const SAMPLE_MS = 100;

export function onShake(listener: () => void): () => void {
  Accelerometer.setUpdateInterval(SAMPLE_MS);
  const subscription = Accelerometer.addListener(createShakeDetector(listener));
  return () => subscription.remove();
}
