// Reads from the packages' Kotlin sources what each Expo module offers on Android, so that a call to anything else
// fails here as it does on a phone.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { createTypes, splitList, type Types } from './kotlinTypes';

/** The Kotlin types of what is taken, as far as the sources show them. */
type Taken = string[] | null;

export interface Call {
  isAsync: boolean;
  takes: Taken;
}

interface Members {
  functions: Record<string, Call>;
  properties: Set<string>;
  events: Set<string>;
}

export interface Part extends Members {
  kind: 'Class' | 'View';
  name: string;
  /** The name that a view gives itself. */
  ownName: string | null;
  /** Static functions of a class. */
  statics: Record<string, Call>;
  constructorTakes: Taken;
  /** The types of the properties that a class lets the script set. */
  setters: Record<string, string>;
  /** Properties that a view takes, and their types where they are shown. */
  props: Map<string, string | null>;
  from: number;
  to: number;
}

export interface Outline extends Members {
  classes: Part[];
  views: Part[];
  types: Types;
}

const createMembers = (): Members => ({ functions: {}, properties: new Set(), events: new Set() });

const DECLARATION =
  /\b(AsyncFunction|Function|StaticFunction|StaticAsyncFunction|Property|Constant|Constants|Prop|Events)(?:<[^>]*>)?\(((?:[^()]|\([^()]*\))*)\)/g;

/** Without comments; a text may look like one. */
const strip = (text: string) =>
  text.replace(
    /("(?:\\.|[^"\\\n])*"|'(?:\\.|[^'\\])')|\/\*[\s\S]*?\*\/|\/\/.*$/gm,
    (_match, literal) => literal ?? '',
  );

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

const LONGEST_HEAD = 600;

function readTypes(list: string) {
  const types = splitList(list).map((one) => /:\s*([^=]+)/.exec(one)?.[1]?.trim() ?? 'Unknown?');
  return /(^|\.)Promise$/.test(types.at(-1) ?? '') ? types.slice(0, -1) : types;
}

/** What the function takes that stands after a declaration, or that the declaration names. */
function readTaken(body: string, end: number, args: string, text: string): Taken {
  const named = /::(\w+)/.exec(args)?.[1];
  const list = named
    ? new RegExp(`fun ${named}\\(([^)]*)\\)`).exec(text)?.[1]
    : /^\s*(?:Coroutine\s*)?\{([\w\s:,<>?.]*?)->/.exec(body.slice(end, end + LONGEST_HEAD))?.[1];
  return list === undefined ? (named ? null : []) : readTypes(list);
}

/** The type that a property's setter takes. */
function readSetter(body: string, end: number) {
  const after = body.slice(end);
  const next = after.search(/\b(Async)?(Function|Property|Constructor|Class|View)\b/);
  const [, list] = /\.set\s*\{([\w\s:,<>?.]*?)->/.exec(next < 0 ? after : after.slice(0, next)) ?? [];
  return list === undefined ? null : readTypes(list).at(-1)!;
}

type Literal = (text: string) => string | null;

/** A list of names, or the constant that holds one. */
function readNames(args: string, sources: string[]) {
  const constant = /^\s*(\w+)\s*$/.exec(args)?.[1];
  const pattern = new RegExp(`val ${constant} = arrayOf\\(([^)]*)\\)`);
  const list = constant && sources.map((text) => pattern.exec(text)?.[1]).find(Boolean);
  return splitList(list || args);
}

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
      constructorTakes: null,
      setters: {},
      props: new Map(),
      from,
      to,
    };
  });
}

function addMembers(
  body: string,
  module: Outline,
  parts: Part[],
  literal: Literal,
  text: string,
  sources: string[],
) {
  for (const match of body.matchAll(DECLARATION)) {
    const { 0: whole, 1: kind = '', 2: args = '', index } = match;
    const part = parts.findLast(({ from, to }) => index > from && index < to);
    const owner = part ?? module;
    if (kind === 'Constants') {
      for (const [, key] of args.matchAll(/"(\w+)"\s+to/g)) owner.properties.add(key!);
      continue;
    }
    const names = (kind === 'Events' ? readNames(args, sources) : [args.split(',')[0]!]).map(literal);
    const end = index + whole.length;
    for (const name of names.filter((found) => found !== null)) {
      if (kind === 'Events') owner.events.add(name);
      else if (kind === 'Prop') part?.props.set(name, readTaken(body, end, args, text)?.[1] ?? null);
      else if (kind === 'Property' || kind === 'Constant') {
        owner.properties.add(name);
        const type = part && readSetter(body, end);
        if (type) part.setters[name] = type;
      } else {
        const taken = readTaken(body, end, args, text);
        const isStatic = kind.startsWith('Static');
        // The first is the object or the view itself.
        const call = {
          isAsync: kind.includes('Async'),
          takes: part && !isStatic ? (taken?.slice(1) ?? null) : taken,
        };
        (isStatic ? part!.statics : owner.functions)[name] = call;
      }
    }
  }
  for (const { index } of body.matchAll(/\bConstructor(?=\s*\{)/g)) {
    const part = parts.findLast(({ from, to }) => index > from && index < to);
    if (part) part.constructorTakes = readTaken(body, index + 'Constructor'.length, '', text);
  }
  for (const [, name] of body.matchAll(/"(\w+)"\s+to\b/g)) module.properties.add(name!);
}

const HELPER =
  /fun (?:<[^>]*> )?(?:View|Module)DefinitionBuilder(?:<[^>]*>)?\.(\w+)\((?:[^()]|\((?:[^()]|\([^()]*\))*\))*\)\s*\{/g;

/** Puts what a package's own helpers declare where they are used. */
function createExpansion(sources: string[]) {
  const helpers = new Map<string, string>();
  for (const text of sources) {
    for (const { 0: head, 1: name, index } of text.matchAll(HELPER)) {
      const open = index + head.length - 1;
      helpers.set(name!, text.slice(open + 1, findEnd(text, open)));
    }
  }
  return (body: string) =>
    body.replace(/\b(\w+)(?:<\w+>)?\([^()]*\)/g, (call, name) => helpers.get(name) ?? call);
}

function findPackages(root: string) {
  const modules = join(root, 'node_modules');
  const names = readdirSync(modules).flatMap((name) =>
    name.startsWith('@') ? readdirSync(join(modules, name)).map((inner) => join(name, inner)) : [name],
  );
  const own = existsSync(join(root, 'modules')) ? readdirSync(join(root, 'modules')) : [];
  return [...names.map((name) => join(modules, name)), ...own.map((name) => join(root, 'modules', name))];
}

export function readExpoModules(root: string, findClass: (name: string) => any) {
  const modules: Record<string, Outline> = {};
  for (const folder of findPackages(root)) {
    const code = join(folder, 'android/src/main');
    if (!existsSync(join(folder, 'expo-module.config.json')) || !existsSync(code)) continue;
    const sources = readSources(code);
    const literal = createLiteral(sources);
    const types = createTypes(sources, findClass);
    const expand = createExpansion(sources);
    for (const text of sources) {
      for (const start of text.matchAll(/ModuleDefinition\s*\{/g)) {
        const open = start.index + start[0].length - 1;
        const body = expand(text.slice(open, findEnd(text, open)));
        const given = /\bName\(([^)]*)\)/.exec(body)?.[1];
        const name = (given && literal(given)) ?? /class (\w+)/.exec(text)?.[1] ?? '';
        const parts = readParts(body, literal);
        const module = (modules[name] ??= { ...createMembers(), classes: [], views: [], types });
        module.classes.push(...parts.filter(({ kind }) => kind === 'Class'));
        module.views.push(...parts.filter(({ kind }) => kind === 'View'));
        addMembers(body, module, parts, literal, text, sources);
      }
    }
  }
  return modules;
}
