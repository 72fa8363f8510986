const scaled = new Map<string, string>();

/** The values of an arc that are no lengths: its angle and two flags. */
const FIXED_IN_ARC = [2, 3, 4];

export function scaleOutline(outline: string, scale: number) {
  const key = `${scale} ${outline}`;
  const known = scaled.get(key);
  if (known !== undefined) return known;
  const result = outline.replace(/([a-z])([^a-z]*)/gi, (_, command: string, values: string) => {
    const isArc = command.toLowerCase() === 'a';
    const numbers = values.match(/-?\d*\.?\d+/g) ?? [];
    return (
      command +
      numbers
        .map((value, place) =>
          isArc && FIXED_IN_ARC.includes(place % 7) ? value : Number((Number(value) * scale).toFixed(5)),
        )
        .join(' ')
    );
  });
  scaled.set(key, result);
  return result;
}
