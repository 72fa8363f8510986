/** Whole, with leading zeros: 5.9 is 05. Animations use it too. */
export function padDigits(value: number, digits = 2) {
  'worklet';
  return String(Math.floor(value)).padStart(digits, '0');
}
