import { ServerNavigationScreen } from '#/api/oblune/graphql/generated';

const NUMBERS = [
  'profileId',
  'itemId',
  'itemReleaseId',
  'feedPostId',
  'feedPostReplyId',
  'highlightedReplyId',
  'quizSubjectId',
  'profileCollectorsCount',
  'profileFeaturedInCount',
] as const;
const TEXTS = ['chatChannelExternalId', 'notificationType'] as const;

export type ServerNavigationParams = { [Name in (typeof NUMBERS)[number]]?: number } & {
  [Name in (typeof TEXTS)[number]]?: string;
};

/** The screen to which the server wants to lead the person. */
export interface ServerNavigation {
  /** Null for a name that this version doesn't know. */
  screen: ServerNavigationScreen | null;
  params: ServerNavigationParams;
}

function readCount(value: unknown) {
  const isNumeric = typeof value === 'number' || (typeof value === 'string' && value.trim() !== '');
  const number = isNumeric ? Number(value) : NaN;
  return Number.isSafeInteger(number) && number > 0 ? number : undefined;
}

const readText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

const pick = <Name extends string, Value>(
  data: Record<string, unknown>,
  names: readonly Name[],
  read: (value: unknown) => Value | undefined,
) => {
  const found = names.map((name) => [name, read(data[name])] as const);
  return Object.fromEntries(found.filter(([, value]) => value !== undefined)) as { [Key in Name]?: Value };
};

/** Reads what a push or a message of the notification centre carries. Each value may be missing or of any type. */
export function transformServerNavigation(data: Record<string, unknown>): ServerNavigation {
  const { screen } = data;
  const isKnown = typeof screen === 'string' && Object.hasOwn(ServerNavigationScreen, screen);
  return {
    screen: isKnown ? (screen as ServerNavigationScreen) : null,
    params: { ...pick(data, NUMBERS, readCount), ...pick(data, TEXTS, readText) },
  };
}
