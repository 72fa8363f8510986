import { padDigits } from './padDigits';

/** Hours, minutes and seconds; a wait of days has many hours. Animations use it too. */
export function formatTimeLeft(seconds: number) {
  'worklet';
  return `${padDigits(seconds / 3600)}:${padDigits((seconds % 3600) / 60)}:${padDigits(seconds % 60)}`;
}
