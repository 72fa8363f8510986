const LOW = '#FF6565';
const MID = '#FFFFFF';
const HIGH = '#C6E58D';

const channelsOf = (color: string) => [1, 3, 5].map((place) => parseInt(color.slice(place, place + 2), 16));

function mix(from: string, to: string, fraction: number) {
  const ends = channelsOf(to);
  return `#${channelsOf(from)
    .map((start, place) =>
      Math.round(start + (ends[place]! - start) * fraction)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

/** From red over white, in the middle, to green. With "asc" a low score is the good one. */
export function calculateScoreColor(value: string | number, direction: 'asc' | 'desc' = 'desc') {
  const score = parseFloat(String(value));
  if (Number.isNaN(score) || score === 0.5) return MID;
  const place = direction === 'desc' ? score : 1 - score;
  if (place >= 1) return HIGH;
  if (place <= 0) return LOW;
  return place > 0.5 ? mix(MID, HIGH, (place - 0.5) / 0.5) : mix(LOW, MID, place / 0.5);
}
