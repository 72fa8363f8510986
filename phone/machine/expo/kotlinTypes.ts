// Judges a value as Expo's converters do before a Kotlin function sees it (expo-modules-core, `kotlin/types`).

/** What is wrong with a value, or null. */
type Judge = (value: any) => string | null;
type FindClass = (name: string) => { new (...args: any[]): unknown } | undefined;

const NUMBERS = new Set(['Int', 'Long', 'Float', 'Double', 'Duration']);
const ARRAYS_OF_NUMBERS = new Set(['IntArray', 'LongArray', 'FloatArray', 'DoubleArray']);
const ADDRESS = /^(https?|ftp|file|jar):/i;
/** `java.net.URI` refuses what `android.net.Uri` lets pass. */
const NOT_IN_URI = /[\s"<>\\^`{|}]|%(?![0-9a-f]{2})/i;

const LONGEST_TYPE = 200;
const DECLARED =
  /(?<=^|\n)[ \t]*(?:@\w+(?:\([^)]*\))?\s+)*(?:(?:internal|private|public|data|open|sealed|abstract|enum)\s+)*class\s+(\w+)/;
const FIELD =
  /@Field(?:\(([^)]*)\))?((?:\s*@\w+(?:\([^)]*\))?)*)\s+(?:(?:private|internal|public|override|lateinit)\s+)*va[lr]\s+(\w+)\s*:\s*/g;

const describe = (value: unknown) => {
  const text = typeof value === 'object' ? value?.constructor?.name : JSON.stringify(value);
  return `${text ?? typeof value}`.slice(0, 60);
};

const OPENING = new Set('<([{');
const CLOSING = new Set('>)]}');

/** Cuts where one of these signs stands in no bracket. */
function cut(text: string, at: string) {
  const parts = [''];
  let depth = 0;
  for (const [index, sign] of [...text].entries()) {
    const isArrow = sign === '>' && text[index - 1] === '-';
    if (depth === 0 && at.includes(sign)) parts.push('');
    else parts[parts.length - 1] += sign;
    if (OPENING.has(sign)) depth++;
    else if (CLOSING.has(sign) && !isArrow) depth--;
  }
  return parts.map((part) => part.trim());
}

export const splitList = (text: string) => cut(text, ',').filter(Boolean);

interface Field {
  name: string;
  type: string;
  isRequired: boolean;
}

/** The records and enumerations of a package. */
function readDeclarations(sources: string[]) {
  const records = new Map<string, Field[]>();
  const values = new Map<string, unknown[]>();
  for (const text of sources) {
    const [, ...parts] = text.split(new RegExp(DECLARED, 'g'));
    for (let at = 0; at < parts.length; at += 2) {
      const [name, body] = [parts[at]!, parts[at + 1]!];
      if (/^[^{]*:\s*Enumerable\b/.test(body)) values.set(name, readValues(body));
      else if (/^[^{]*\bRecord\b/.test(body)) {
        const fields = [...body.matchAll(FIELD)].map(({ 0: match, 1: key, 2: notes, 3: own, index }) => ({
          name: /"(\w+)"/.exec(key ?? '')?.[1] ?? own!,
          type: cut(body.slice(index + match.length, index + match.length + LONGEST_TYPE), ',=\n)')[0]!,
          isRequired: notes!.includes('@Required'),
        }));
        records.set(name, fields);
      }
    }
  }
  return { records, values };
}

function readValues(body: string) {
  const [list = ''] = body.slice(body.indexOf('{') + 1).split(/[;}]/);
  return [...list.matchAll(/\b([A-Za-z]\w*)\s*(?:\(\s*(?:"([^"]*)"|(-?\d+))\s*\))?\s*(?=,|$)/g)].map(
    ([, name, text, number]) => text ?? (number === undefined ? name : Number(number)),
  );
}

const every = (judge: Judge, values: Iterable<unknown>) => {
  for (const value of values) {
    const fault = judge(value);
    if (fault) return fault;
  }
  return null;
};

export function createTypes(sources: string[], findClass: FindClass) {
  const { records, values } = readDeclarations(sources);
  const judges = new Map<string, Judge>();

  const judgeRecord =
    (fields: Field[]): Judge =>
    (object) => {
      if (typeof object !== 'object') return `${describe(object)} for an object`;
      for (const { name, type, isRequired } of fields) {
        // Fields without a value don't get across.
        if (object[name] === undefined && !isRequired) continue;
        const fault = judgeAs(type)(object[name]);
        if (fault) return `${name}: ${fault}`;
      }
      return null;
    };

  function createJudge(type: string): Judge {
    const [, name = '', inner = ''] = /^([\w.]+)(?:<(.*)>)?$/s.exec(type) ?? [];
    const params = splitList(inner);
    const is = (matches: (value: any) => boolean): Judge => {
      return (value) => (matches(value) ? null : `${describe(value)} for ${type}`);
    };
    const record = records.get(name);
    const choice = values.get(name);
    if (record) return judgeRecord(record);
    if (choice) return is((value) => choice.includes(value));
    if (NUMBERS.has(name)) return is((value) => typeof value === 'number');
    if (ARRAYS_OF_NUMBERS.has(name))
      return is((list) => Array.isArray(list) && list.every((one) => typeof one === 'number'));
    if (name === 'String' || name === 'Uri' || name === 'File') return is((text) => typeof text === 'string');
    if (name === 'Boolean') return is((value) => typeof value === 'boolean');
    if (name === 'URL') return is((text) => typeof text === 'string' && ADDRESS.test(text));
    if (name === 'URI') return is((text) => typeof text === 'string' && !NOT_IN_URI.test(text));
    if (name === 'ByteArray' || name === 'TypedArray') return is((value) => ArrayBuffer.isView(value));
    if (/^(List|Array|Set)$/.test(name))
      return (value) => every(judgeAs(params[0]!), Array.isArray(value) ? value : [value]);
    if (name === 'Map') return (value) => every(judgeAs(params[1]!), Object.values(value));
    if (name.startsWith('Either')) {
      return (value) => {
        const faults = params.map((one) => judgeAs(one)(value));
        return faults.includes(null) ? null : faults.join(', or ');
      };
    }
    const Known = findClass(name);
    // Views are given the object's number.
    if (Known) {
      return is((value) =>
        value instanceof Known ? !(value as any).isReleased : typeof value === 'number' && value > 0,
      );
    }
    return () => null;
  }

  function judgeAs(type: string): Judge {
    const known = judges.get(type);
    if (known) return known;
    const isOptional = type.endsWith('?');
    const inner = createJudge(type.replace(/\?$/, ''));
    const judge: Judge = (value) => {
      if (value !== undefined && value !== null) return inner(value);
      return isOptional ? null : `nothing for ${type}`;
    };
    judges.set(type, judge);
    return judge;
  }

  /** What is wrong with a call's arguments, or null. */
  function judgeCall(types: string[], args: unknown[]) {
    const needed = types.findLastIndex((type) => !type.endsWith('?')) + 1;
    if (args.length < needed || args.length > types.length) {
      return `${args.length} arguments, where ${needed} to ${types.length} are taken`;
    }
    for (const [index, value] of args.entries()) {
      const fault = judgeAs(types[index]!)(value);
      if (fault) return `argument ${index + 1}: ${fault}`;
    }
    return null;
  }

  return { judgeAs, judgeCall };
}

export type Types = ReturnType<typeof createTypes>;
