import { closePages } from './browser';

/** One line of the table: what the app needs, and what the bare thing needs in the same run. */
export interface Row {
  measure: string;
  unit: 'ms' | 'KB' | 'MB' | '%';
  oblune: number;
  bare: number;
  /** What the bare thing is. */
  beside: string;
}

export const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

type Values<Name extends string> = Record<Name, number>;

/** Alternates between the two, so that whatever else the machine is doing affects both. */
export async function compare<Name extends string>(
  oblune: () => Promise<Values<Name>>,
  bare: () => Promise<Values<Name>>,
  runs = 3,
) {
  const results = { oblune: [] as Values<Name>[], bare: [] as Values<Name>[] };
  for (let run = 0; run < runs; run++) {
    results.oblune.push(await oblune());
    await closePages();
    results.bare.push(await bare());
    await closePages();
  }
  return (name: Name) => ({
    oblune: median(results.oblune.map((result) => result[name])),
    bare: median(results.bare.map((result) => result[name])),
  });
}

const cells = (measure: string, oblune: string, bare: string, ratio: string, beside: string) =>
  `${measure.padEnd(42)}${oblune.padStart(12)}${bare.padStart(12)}${ratio.padStart(8)}   ${beside}`;

export function printHeader() {
  const header = cells('', 'Oblune', 'bare', 'ratio', 'beside');
  console.log(`\n${header}\n${'─'.repeat(header.length + 20)}`);
}

export function printRow({ measure, unit, oblune, bare, beside }: Row) {
  const show = (value: number) => `${value.toFixed(value < 10 ? 2 : 0)} ${unit}`;
  const ratio = bare > 0 ? (oblune / bare).toFixed(2) : '–';
  console.log(cells(measure, show(oblune), show(bare), ratio, beside));
}
