import { isAxiosError } from 'axios';

import { SessionEndedError } from '#/core/session/currentSession';
import { PASSING_STATUSES } from '#/utils/passingStatuses';

export const ObluneClientErrorType = {
  Unexpected: 'Unexpected',
  SevenDigital_Error: 'SevenDigital_Error',
  User_AlreadyExists: 'UserAlreadyExistsError',
  User_NotInWhitelist: 'User_NotInWhitelist',
  ChatChannel_RequestLimitReached: 'Direct message request limit reached',
  Profile_VerificationMaxAttemptsReached: 'Max identity verification attempts reached',
  ChatChannel_AgeMismatch:
    'You can only message users in your age group.\nUnder 18s can’t message over 18s — and vice versa.',
  ChatChannel_VerificationNeeded: 'You need to verify your profile to message users.',
  ChatChannel_CreationNotCompleted: 'ChatChannel_CreationNotCompleted',
  ChatChannel_OperationNotCompleted: 'ChatChannel_OperationNotCompleted',
  ChatChannel_Deleted: 'ChatChannel_Deleted',
  ChatChannel_MinimumArtistRequired: 'ChatChannel_MinimumArtistRequired',
  Quizzes_InsufficientOptions: 'Quizzes_InsufficientOptions',
  Quizzes_TemporaryUnavailable: 'Quizzes_TemporaryUnavailable',
  Purchase_CollectionNotAvailable: 'Purchase_CollectionNotAvailable',
} as const;

export type ObluneClientErrorType = (typeof ObluneClientErrorType)[keyof typeof ObluneClientErrorType];

/** One entry of the `errors` of a GraphQL answer, as far as the backend filled it in. */
export interface GraphqlErrorEntry {
  message?: string;
  path?: (string | number)[];
  locations?: unknown[];
  extensions?: {
    code?: string;
    originalError?: { statusCode?: number; message?: string };
    obluneError?: string;
    obluneCode?: string;
    obluneContext?: Record<string, unknown>;
  };
}

/** The code of a change that was answered with `success: false` alone. */
export const NOT_SUCCESSFUL = 'NOT_SUCCESSFUL';

const Type = ObluneClientErrorType;

const beginsWith = (start: string, then: ObluneClientErrorType, otherwise: ObluneClientErrorType) => {
  return (message: string) => (message.toLowerCase().startsWith(start) ? then : otherwise);
};

const TYPES = new Map<string, ObluneClientErrorType | ((message: string) => ObluneClientErrorType)>([
  ['SevenDigitalError:REQUEST_ERROR', Type.SevenDigital_Error],
  ['SevenDigitalError:REQUEST_FAILED', Type.SevenDigital_Error],
  ['UserAlreadyExistsError:ALREADY_EXISTS', Type.User_AlreadyExists],
  ['WaitlistError:NOT_IN_LIST', Type.User_NotInWhitelist],
  ['WaitlistError:ALREADY_EXISTS', Type.User_AlreadyExists],
  ['ChatRoomError:DIRECT_MESSAGE_REQUEST_LIMIT_REACHED', Type.ChatChannel_RequestLimitReached],
  ['ChatRoomError:DIRECT_MESSAGE_AGE_MISMATCH', Type.ChatChannel_AgeMismatch],
  ['ChatRoomError:CHAT_CHANNEL_DELETED', Type.ChatChannel_Deleted],
  ['ChatRoomError:UNVERIFIED_PROFILE', Type.ChatChannel_VerificationNeeded],
  [
    'ChatRoomError:OPERATION_NOT_COMPLETED',
    beginsWith('create', Type.ChatChannel_CreationNotCompleted, Type.ChatChannel_OperationNotCompleted),
  ],
  ['ChatRoomError:MINIMUM_ARTIST_CHAT_CHANNELS_REQUIRED', Type.ChatChannel_MinimumArtistRequired],
  [
    'ProfileVerificationError:MAX_IDENTITY_VERIFICATION_ATTEMPTS_REACHED',
    Type.Profile_VerificationMaxAttemptsReached,
  ],
  ['QuizzesError:CREATION_INSUFFICIENT_OPTIONS', Type.Quizzes_InsufficientOptions],
  ['QuizzesError:TEMPORARY_UNAVAILABLE', Type.Quizzes_TemporaryUnavailable],
  [
    'PurchaseError:CANT_PURCHASE_EXTERNALLY',
    beginsWith('recording failed', Type.Purchase_CollectionNotAvailable, Type.Unexpected),
  ],
]);

/** What the backend refused for a reason of its own. Screens choose their words by `type`. */
export class ObluneHttpError extends Error {
  readonly isObluneHttpError = true;
  readonly type: ObluneClientErrorType;
  readonly context: Record<string, unknown>;
  readonly obluneCode?: string;
  readonly obluneError?: string;

  constructor(entry: GraphqlErrorEntry) {
    super(entry.message);
    this.name = 'ObluneHttpError';
    this.type = this.calculateType(entry);
    this.context = entry.extensions?.obluneContext ?? {};
    this.obluneCode = entry.extensions?.obluneCode;
    this.obluneError = entry.extensions?.obluneError;
  }

  private calculateType({ message, extensions }: GraphqlErrorEntry) {
    const type = TYPES.get(`${extensions?.obluneError}:${extensions?.obluneCode}`.trim()) ?? Type.Unexpected;
    return typeof type === 'function' ? type(typeof message === 'string' ? message : '') : type;
  }
}

/** Any other failure that GraphQL reported, an expired access token among them. */
export class GraphqlRequestError extends Error {
  readonly statusCode?: number;
  readonly queryPath?: string;
  readonly code?: string;
  readonly locations?: unknown[];
  readonly originalErrorMessage?: string;

  constructor(entry: GraphqlErrorEntry) {
    super(entry.message);
    this.name = 'GraphqlRequestError';
    if (!isGraphqlErrorType(entry)) return;
    this.statusCode = entry.extensions.originalError?.statusCode;
    this.queryPath = entry.path?.join('.') || undefined;
    this.code = entry.extensions.code;
    this.locations = entry.locations;
    this.originalErrorMessage = entry.extensions.originalError?.message;
  }

  isUnauthorized() {
    return this.statusCode === 401;
  }

  isBadRequest() {
    return this.statusCode === 400;
  }
}

class GraphqlUnexpectedError extends Error {
  constructor() {
    super('GraphqlRequestError: Unknown error');
    this.name = 'GraphqlUnexpectedError';
  }
}

export class GraphqlEmptyAnswerError extends Error {
  constructor() {
    super('GraphQL request completed with no data or errors.');
    this.name = 'GraphqlEmptyAnswerError';
  }
}

type WithExtensions = GraphqlErrorEntry & Required<Pick<GraphqlErrorEntry, 'extensions'>>;

const extensionsOf = (value: unknown) => (value as GraphqlErrorEntry | null | undefined)?.extensions;

export function isGraphqlErrorType(value: unknown): value is WithExtensions {
  return (
    (value as GraphqlErrorEntry | null)?.message !== undefined && extensionsOf(value)?.code !== undefined
  );
}

export function isGraphqlObluneErrorType(value: unknown): value is WithExtensions {
  const extensions = extensionsOf(value);
  return extensions?.obluneCode !== undefined && extensions.obluneError !== undefined;
}

/** Any entry counts: a partly refused request is worth a fresh token too. */
export function isGraphqlResponseUnauthorizedError(body: unknown) {
  const errors = (body as { errors?: unknown } | null)?.errors;
  return (
    Array.isArray(errors) &&
    errors.some((entry) => isGraphqlErrorType(entry) && entry.extensions.originalError?.statusCode === 401)
  );
}

export function isObluneHttpError(error: unknown): error is ObluneHttpError {
  return (error as ObluneHttpError | null | undefined)?.isObluneHttpError === true;
}

/** The backend has said why it refused, and not only that it did. */
export const hasReason = (error: unknown) =>
  isObluneHttpError(error) && error.obluneCode !== undefined && error.obluneCode !== NOT_SUCCESSFUL;

/** The backend's own word for why it let nobody in. */
export const reasonOf = (error: unknown): string | undefined =>
  isAxiosError(error) ? error.response?.data?.error : undefined;

export const isDeviceBannedError = (error: unknown) => reasonOf(error) === 'DEVICE_BANNED';

/** The backend answers of what it doesn't have in GraphQL: this comes from a gateway that doesn't find the backend. */
const isAstray = (error: unknown) => isAxiosError(error) && error.response?.status === 404;

const statusOf = (error: unknown): number | undefined => {
  if (isAstray(error)) return undefined;
  if (isAxiosError(error)) return error.response?.status;
  if (error instanceof GraphqlRequestError) return error.statusCode;
  return (error as { status?: number } | null | undefined)?.status;
};

/** There is no such thing, or none that this person may see. */
export const isNotFound = (error: unknown) => [403, 404].includes(statusOf(error) ?? 0);

/** Whoever answers so was tired of waiting, perhaps for itself: nobody has said no. */
const REQUEST_TIMEOUT = 408;

/** The backend has answered, and said no: asking again would change nothing. */
export const isRefusal = (error: unknown) => {
  const status = statusOf(error) ?? 0;
  return isObluneHttpError(error) || (Math.floor(status / 100) === 4 && status !== REQUEST_TIMEOUT);
};

/** They end this request, but decide nothing about the change: asked again, it may be made. */
const UNDECIDED = [401, ...PASSING_STATUSES];

/** The change was not made, and whoever asks for it again asks for another one. */
export const isFinalRefusal = (error: unknown) =>
  isRefusal(error) && !UNDECIDED.includes(statusOf(error) ?? 0);

/** For what had no connection or no valid token to go with, and for what isn't there once the backend has answered. */
export const asUnmade = (error: unknown) => Object.assign(error as Error, { isUnmade: true });

/** This request has made nothing. That says nothing of the one before. */
export const isUnmade = (error: unknown) =>
  isRefusal(error) || isAstray(error) || (error as { isUnmade?: true } | null)?.isUnmade === true;

/**
 * The backend itself has answered, so that nothing is left to be found out. Otherwise a change may have been made all
 * the same, also when a gateway was tired of waiting.
 */
export const isAnswer = (error: unknown) =>
  isRefusal(error) ||
  error instanceof GraphqlRequestError ||
  error instanceof GraphqlUnexpectedError ||
  error instanceof SessionEndedError;

/** The first entry decides what kind of failure an answer is. */
export function classifyGraphqlErrors(errors: unknown) {
  const first: unknown = Array.isArray(errors) ? errors[0] : undefined;
  if (isGraphqlObluneErrorType(first)) return new ObluneHttpError(first);
  if (isGraphqlErrorType(first)) return new GraphqlRequestError(first);
  return new GraphqlUnexpectedError();
}
