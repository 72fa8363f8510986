const NUMBER = /\s*[-+]?(\d+\.?\d*|\.\d+)(e[-+]?\d+)?\s*,?/iy;
const FLAG = /\s*[01],?/y;
const COMMAND = /\s*([mzlhvcsqta]?)/iy;

const ARGUMENTS: Record<string, RegExp[]> = {
  m: Array(2).fill(NUMBER),
  l: Array(2).fill(NUMBER),
  h: [NUMBER],
  v: [NUMBER],
  c: Array(6).fill(NUMBER),
  s: Array(4).fill(NUMBER),
  q: Array(4).fill(NUMBER),
  t: Array(2).fill(NUMBER),
  a: [NUMBER, NUMBER, NUMBER, FLAG, FLAG, NUMBER, NUMBER],
  z: [],
};

/** Where Android's drawing library stumbles over a path, which ends the app. */
export function findPathFault(path: string): string | null {
  let at = 0;
  const take = (pattern: RegExp) => {
    pattern.lastIndex = at;
    const found = pattern.exec(path);
    if (found) at = pattern.lastIndex;
    return found;
  };
  let command = '';
  while (path.slice(at).trim()) {
    const next = take(COMMAND)![1]!.toLowerCase();
    if (command ? !next && command === 'z' : next !== 'm') return path.slice(at);
    command = next || command;
    if (!ARGUMENTS[command]!.every(take)) return path.slice(at);
  }
  return null;
}
