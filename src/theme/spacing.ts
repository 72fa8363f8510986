type Below<Count extends number, Steps extends number[] = []> = Steps['length'] extends Count
  ? Steps[number]
  : Below<Count, [...Steps, Steps['length']]>;

type Step = Below<65> | 72 | 80 | 96;

const steps = [...Array.from({ length: 65 }, (_, step) => step), 72, 80, 96];

/** Each step maps to the same number of points. Rhythm: 4 in a group, 8 between parts, 12 in cards, 16 to the edge, 24 between sections. */
export const SPACING_VERTICAL = Object.fromEntries(steps.map((step) => [step, step])) as Readonly<
  Record<Step, number>
>;
export const SPACING_HORIZONTAL = SPACING_VERTICAL;

export const SPACING: Readonly<Record<Step | 'xs' | 'sm' | 'md' | 'lg' | 'xl', number>> = {
  ...SPACING_VERTICAL,
  xs: 4,
  sm: 8,
  md: 12,
  lg: 16,
  xl: 24,
};
