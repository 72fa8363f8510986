import { isObluneHttpError } from '#/api/oblune/oblune-client/errors';
import type { getTranslation, TranslationKey } from '#/localization/translator';

const CONTENT_MODERATION_ERROR_KEYS: Readonly<Record<string, TranslationKey>> = {
  'CONTENT_MODERATION_FAILED:NAME_OFFENSIVE': 'communityChatChannelError.nameOffensive',
  'CONTENT_MODERATION_FAILED:NAME_NSFW': 'communityChatChannelError.nameNsfw',
  'CONTENT_MODERATION_FAILED:DESCRIPTION_OFFENSIVE': 'communityChatChannelError.descriptionOffensive',
  'CONTENT_MODERATION_FAILED:DESCRIPTION_NSFW': 'communityChatChannelError.descriptionNsfw',
  'CONTENT_MODERATION_FAILED:IMAGE_OFFENSIVE': 'communityChatChannelError.imageOffensive',
  'CONTENT_MODERATION_FAILED:IMAGE_NSFW': 'communityChatChannelError.imageNsfw',
};

const getContentModerationTxKeyFromCaughtError = (error: unknown): TranslationKey | undefined =>
  isObluneHttpError(error)
    ? CONTENT_MODERATION_ERROR_KEYS[`${error.obluneCode}:${error.message}`]
    : undefined;

/** Why a channel could not be founded or changed. */
export class CommunityChannelError extends Error {
  readonly contentModerationTxKey: TranslationKey;

  constructor(cause: unknown) {
    super('The community channel was refused', { cause });
    this.contentModerationTxKey = getContentModerationTxKeyFromCaughtError(cause) ?? 'common.errors.tryAgain';
  }
}

export const getCommunityChannelErrorMessage = (error: unknown, t: typeof getTranslation) =>
  t(
    error instanceof CommunityChannelError
      ? error.contentModerationTxKey
      : 'createCommunityChatChannel.errorDescription',
  );
