import { View } from 'react-native';

import {
  GetPrivateChatChannelIdDocument,
  useGetPrivateChatChannelIdQuery,
  type GetPrivateChatChannelIdQuery,
} from '#/api/oblune/graphql/generated';
import {
  GraphqlRequestError,
  isFinalRefusal,
  ObluneClientErrorType,
  ObluneHttpError,
} from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { isUntold } from '#/core/session/currentSession';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useToast } from '#/hooks/toast/useToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { navigateToVerification } from '#/navigation/navigateToVerification';
import { keyboard } from '#/platform/keyboard';
import { Color } from '#/theme/Color';

const drawWarning = () => <Icon name="warningTriangle" size={24} color={Color.YELLOW} />;
const CONTAINER = { backgroundColor: Color.DARK_GRAY, borderRadius: 8, borderCurve: 'continuous' } as const;

function AgeMismatchNotice() {
  const { t } = useLocalization();
  return (
    <View style={{ flexShrink: 1 }}>
      <OBText variant="20BoldParagraph">{t('chat.ageMismatch.title')}</OBText>
      <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
        {t('chat.ageMismatch.description')}
      </OBText>
    </View>
  );
}

/** Says that grown-ups and minors can't write to each other. */
function useAgeMismatchToast() {
  const { showToast } = useToast();
  return {
    showAgeMismatchToast() {
      keyboard.dismiss();
      showToast({
        key: 'age-mismatch-toast',
        autodismiss: true,
        leading: drawWarning,
        title: () => <AgeMismatchNotice />,
        style: { container: CONTAINER },
      });
    },
  };
}

const isVerificationNeeded = (error: unknown) =>
  error instanceof ObluneHttpError && error.type === ObluneClientErrorType.ChatChannel_VerificationNeeded;

/** Whoever has blocked the person, or is gone, can't be written to. Trying again wouldn't help. */
export const isUnwanted = (error: unknown) =>
  error instanceof GraphqlRequestError && error.statusCode === 403;

/** What an answer that wasn't sent is told as. Unless it was refused, it may have arrived. */
export const toFailedMessage = (error: unknown) =>
  isFinalRefusal(error) ? 'home.cards.meet.statusMessages.messageFailed' : 'common.errors.tryAgain';

const TOASTS = {
  [ObluneClientErrorType.ChatChannel_Deleted]: ['chat-channel-deleted', 'chat.channelDeleted.title'],
  [ObluneClientErrorType.ChatChannel_RequestLimitReached]: [
    'chat-request-limit-reached',
    'chat.creationLimitReached.title',
  ],
  [ObluneClientErrorType.ChatChannel_CreationNotCompleted]: [
    'chat-creation-not-completed',
    'chat.creationNotCompleted.title',
  ],
} as const;

/**
 * Says why the backend refused a conversation. Refusals without words of their own go to `onFailure`; other
 * errors are rethrown.
 */
export function useHandleChatChannelError() {
  const { t } = useLocalization();
  const { showToast } = useToast();
  const { showAgeMismatchToast } = useAgeMismatchToast();

  return (error: unknown, context: string, onFailure?: (error: ObluneHttpError) => void) => {
    if (isUntold(error)) return;
    if (isUnwanted(error))
      return showToast({ key: 'chat-unwanted', title: t('channel.sendDisallowed.muted'), autodismiss: true });
    if (!(error instanceof ObluneHttpError)) {
      LoggerService.error('[HandleChatChannelError] Unhandled error processing', { error, context });
      throw error;
    }
    if (error.type === ObluneClientErrorType.ChatChannel_AgeMismatch) return showAgeMismatchToast();
    // Whoever still has to verify themselves is led there.
    if (isVerificationNeeded(error)) return navigateToVerification();
    if (Object.hasOwn(TOASTS, error.type)) {
      const [key, title] = TOASTS[error.type as keyof typeof TOASTS];
      return showToast({ key, title: t(title), autodismiss: true });
    }
    LoggerService.debug('[HandleChatChannelError] Handled processing', { error, context });
    onFailure?.(error);
  };
}

interface Resolution {
  receiverProfileId: number;
  onResolved(channel: { chatChannelExternalId: string }): void;
  onFailure?(error: ObluneHttpError): void;
  onComplete?(): void;
}

/** Finds the id of the conversation with a profile, even before there is one. */
export function useGeneratePrivateChatChannelId() {
  const profileId = useActiveProfileId();
  const handleError = useHandleChatChannelError();

  return async ({ receiverProfileId, onResolved, onFailure, onComplete }: Resolution) => {
    const variables = { recipientProfileId: receiverProfileId, profileId: profileId! };
    try {
      const { getPrivateChatChannelId } = await queryClient.fetchQuery({
        queryKey: useGetPrivateChatChannelIdQuery.getKey(variables),
        queryFn: obluneFetch<GetPrivateChatChannelIdQuery>(GetPrivateChatChannelIdDocument, variables),
        staleTime: 0,
        gcTime: 0,
        retry: false,
        // Offline, the request would wait, and open something long after the tap.
        networkMode: 'always',
      });
      const chatChannelExternalId = getPrivateChatChannelId.channelId;
      LoggerService.debug('Chat channel id generated', { receiverProfileId, chatChannelExternalId });
      onResolved({ chatChannelExternalId });
    } catch (error) {
      // A query that it refuses leads there by itself, and is asked again afterwards.
      if (!isVerificationNeeded(error)) handleError(error, 'GeneratePrivateChatChannelId', onFailure);
    } finally {
      onComplete?.();
    }
  };
}
