// Reads from the packages' Kotlin sources what each Expo module offers on Android, so that a call to anything else
// fails here as it does on a phone.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

type Kind = 'async' | 'sync';

interface Members {
  functions: Record<string, Kind>;
  properties: Set<string>;
  events: Set<string>;
}

interface Part extends Members {
  kind: 'Class' | 'View';
  name: string;
  /** The name that a view gives itself. */
  ownName: string | null;
  /** Static functions of a class. */
  statics: Record<string, Kind>;
  /** Properties that a view takes. */
  props: Set<string>;
  from: number;
  to: number;
}

export interface Outline extends Members {
  classes: Part[];
  views: Part[];
}

const createMembers = (): Members => ({ functions: {}, properties: new Set(), events: new Set() });

const DECLARATION =
  /\b(AsyncFunction|Function|StaticFunction|StaticAsyncFunction|Property|Constant|Constants|Prop|Events)(?:<[^>]*>)?\(((?:[^()]|\([^()]*\))*)\)/g;

const strip = (text: string) => text.replace(/\/\*[\s\S]*?\*\//g, '').replace(/(^|\s)\/\/.*$/gm, '$1');

function readSources(folder: string): string[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return readSources(path);
    return entry.name.endsWith('.kt') ? [strip(readFileSync(path, 'utf8'))] : [];
  });
}

/** The position of the brace that closes the one at `open`. */
function findEnd(text: string, open: number) {
  let depth = 0;
  for (let at = open; at < text.length; at++) {
    if (text[at] === '{') depth++;
    else if (text[at] === '}' && --depth === 0) return at;
  }
  return text.length;
}

type Literal = (text: string) => string | null;

function createLiteral(sources: string[]): Literal {
  const constants = new Map<string, string>();
  for (const text of sources) {
    for (const [, name, value] of text.matchAll(/const val (\w+)\s*(?::\s*String\s*)?=\s*"([^"]*)"/g))
      constants.set(name!, value!);
  }
  return (text) => /^"(.*)"$/.exec(text.trim())?.[1] ?? constants.get(text.trim().split('.').pop()!) ?? null;
}

function readParts(body: string, literal: Literal): Part[] {
  return [...body.matchAll(/\b(Class|View)(?:<[^>]*>)?\(([^)]*)\)\s*\{/g)].map((match) => {
    const from = match.index + match[0].length - 1;
    const to = findEnd(body, from);
    const subject = match[2]!.split(',')[0]!.trim();
    const given = /\bName\(([^)]*)\)/.exec(body.slice(from, to))?.[1];
    return {
      ...createMembers(),
      kind: match[1] as Part['kind'],
      name: literal(subject) ?? subject.replace('::class', ''),
      ownName: given ? literal(given) : null,
      statics: {},
      props: new Set(),
      from,
      to,
    };
  });
}

function addMembers(body: string, module: Outline, parts: Part[], literal: Literal) {
  for (const { 1: kind = '', 2: args = '', index } of body.matchAll(DECLARATION)) {
    const part = parts.findLast(({ from, to }) => index > from && index < to);
    const owner = part ?? module;
    if (kind === 'Constants') {
      for (const [, key] of args.matchAll(/"(\w+)"\s+to/g)) owner.properties.add(key!);
      continue;
    }
    const names = (kind === 'Events' ? args.split(',') : [args.split(',')[0]!]).map(literal);
    for (const name of names.filter((found) => found !== null)) {
      const speed = kind.includes('Async') ? 'async' : 'sync';
      if (kind === 'Events') owner.events.add(name);
      else if (kind === 'Prop') part?.props.add(name);
      else if (kind === 'Property' || kind === 'Constant') owner.properties.add(name);
      else if (kind.startsWith('Static')) part!.statics[name] = speed;
      else owner.functions[name] = speed;
    }
  }
  for (const [, name] of body.matchAll(/"(\w+)"\s+to\b/g)) module.properties.add(name!);
}

function findPackages(root: string) {
  const modules = join(root, 'node_modules');
  const names = readdirSync(modules).flatMap((name) =>
    name.startsWith('@') ? readdirSync(join(modules, name)).map((inner) => join(name, inner)) : [name],
  );
  const own = existsSync(join(root, 'modules')) ? readdirSync(join(root, 'modules')) : [];
  return [...names.map((name) => join(modules, name)), ...own.map((name) => join(root, 'modules', name))];
}

export function readExpoModules(root: string) {
  const modules: Record<string, Outline> = {};
  for (const folder of findPackages(root)) {
    const code = join(folder, 'android/src/main');
    if (!existsSync(join(folder, 'expo-module.config.json')) || !existsSync(code)) continue;
    const sources = readSources(code);
    const literal = createLiteral(sources);
    for (const text of sources) {
      for (const start of text.matchAll(/ModuleDefinition\s*\{/g)) {
        const open = start.index + start[0].length - 1;
        const body = text.slice(open, findEnd(text, open));
        const given = /\bName\(([^)]*)\)/.exec(body)?.[1];
        const name = (given && literal(given)) ?? /class (\w+)/.exec(text)?.[1] ?? '';
        const parts = readParts(body, literal);
        const module = (modules[name] ??= { ...createMembers(), classes: [], views: [] });
        module.classes.push(...parts.filter(({ kind }) => kind === 'Class'));
        module.views.push(...parts.filter(({ kind }) => kind === 'View'));
        addMembers(body, module, parts, literal);
      }
    }
  }
  return modules;
}
