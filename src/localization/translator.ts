import { appInfo } from '#/platform/app-info';
import * as en from './en';

type Leaves<Group, Path extends string = ''> = {
  [Name in keyof Group & (string | number)]: Group[Name] extends string
    ? `${Path}${Name}`
    : Group[Name] extends { one: string; other: string }
      ? `${Path}${Name}`
      : Leaves<Group[Name], `${Path}${Name}.`>;
}[keyof Group & (string | number)];

/** The dotted path of a text below `en`. */
export type TranslationKey = Leaves<typeof en>;
export type TranslationTokens = Record<string, string | number>;
export interface TranslationOptions {
  /** Chooses between the forms `one` and `other`; a token of this name does it as well. */
  count?: number;
}

export interface Translator {
  locale: string;
  translate(key: string, options?: TranslationOptions): string;
}

const catalogue: Record<string, object> = { en };

function createTranslator(locale: string): Translator {
  const texts = catalogue[locale] ?? en;

  return {
    locale,
    translate(key, { count } = {}) {
      const found = key
        .split('.')
        .reduce<unknown>((group, name) => (group as Record<string, unknown>)?.[name], texts);
      const text =
        typeof found === 'object' && count !== undefined
          ? (found as Record<string, unknown>)[count === 1 ? 'one' : 'other']
          : found;
      return typeof text === 'string' ? text : key;
    },
  };
}

export const translator = createTranslator(appInfo.locale?.split('-')[0] || 'en');

/** Fills each `{name}` that has a token, verbatim; the others stay as they are written. */
export function translateReplaceTokens(text: string, tokens: Record<string, string>) {
  return text.replace(/\{([^}]+)\}/g, (placeholder, name: string) => {
    const token = name.trim();
    return Object.hasOwn(tokens, token) ? tokens[token]! : placeholder;
  });
}

export function translateWith(
  { translate }: Translator,
  key: string,
  tokens?: TranslationTokens,
  options?: TranslationOptions,
) {
  const text = translate(key, options ?? (tokens as TranslationOptions | undefined));
  if (!tokens) return text;
  return translateReplaceTokens(
    text,
    Object.fromEntries(Object.entries(tokens).map(([name, value]) => [name, String(value)])),
  );
}

/** For code outside screens; screens take the same from `useLocalization`. */
export const getTranslation = (
  key: TranslationKey,
  tokens?: TranslationTokens,
  options?: TranslationOptions,
) => translateWith(translator, key, tokens, options);
