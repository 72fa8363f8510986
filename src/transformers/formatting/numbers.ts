const UNITS = [
  [1_000_000_000, 'b'],
  [1_000_000, 'm'],
  [1_000, 'k'],
] as const;

const toOneDecimal = (value: number) => String(Number(value.toFixed(1)));

/** 12,345 gives `12.3k`. */
export function formatNumber(count: number) {
  const unit = UNITS.find(([size]) => count >= size);
  return unit ? toOneDecimal(count / unit[0]) + unit[1] : toOneDecimal(count);
}

/** Cuts instead of rounding, and leaves out trailing zeros. */
export function toDecimalString(value: number, places: number) {
  if (places <= 0) return String(Math.trunc(value));
  const scale = 10 ** places;
  return (Math.trunc(value * scale) / scale).toFixed(places).replace(/\.?0+$/, '');
}

export function isNumeric(value: unknown) {
  if (typeof value === 'string') return !Number.isNaN(Number(value));
  return typeof value === 'number';
}

export function formatPercent(fraction: number | null | undefined, decimals = 0) {
  return Number.isFinite(fraction) ? `${(fraction! * 100).toFixed(decimals)}%` : '0%';
}

export const formatMusicScore = (score: number | null | undefined) => formatPercent(score);

export const getHasMusicScore = (score: number | null | undefined) => (score ?? 0) > 0;
