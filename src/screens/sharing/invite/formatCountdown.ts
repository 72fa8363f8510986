const pad = (value: number) => {
  'worklet';
  return String(Math.floor(value)).padStart(2, '0');
};

/** Hours, minutes and seconds; a wait of days has many hours. */
export function formatCountdown(seconds: number) {
  'worklet';
  return `${pad(seconds / 3600)}:${pad((seconds % 3600) / 60)}:${pad(seconds % 60)}`;
}
