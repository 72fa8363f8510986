import type { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { getPublicProfile } from '#/hooks/profiles/useGetPublicProfile';
import { openOwnChatChannel, type ChannelToOpen } from '#/navigation/openChatChannel';
import { openInTab } from '#/navigation/openInTab';
import { rememberPlace } from '#/navigation/rememberPlace';
import { reportFailure } from '#/services/toast/reportFailure';
import { useGeneratePrivateChatChannelId } from './useHandleChatChannelError';

interface Receiver {
  name: string;
  picture?: string | null;
  avatarColourMix?: number;
}

interface Input extends Pick<ChannelToOpen, 'action' | 'onBeforeNavigate'> {
  receiverProfileId: number;
  /** What the screen for a first message shows; loaded when left out. */
  requestScreenParams?: Receiver;
  onFailure?(error: ObluneHttpError): void;
  onComplete?(): void;
}

async function getReceiver(profileId: number): Promise<Receiver> {
  const { name, picture, avatarColourMix } = await getPublicProfile({ profileId });
  return { name, picture, avatarColourMix };
}

/** Opens the conversation with a profile, or the screen for a first message when there is none. Never rejects. */
export function useNavigatePrivateChatChannelOrRequestSafe() {
  const resolveChannelId = useGeneratePrivateChatChannelId();

  return async ({
    receiverProfileId,
    requestScreenParams,
    action,
    onBeforeNavigate,
    onFailure,
    onComplete,
  }: Input) => {
    const isStillWanted = rememberPlace();
    try {
      const receiver = requestScreenParams ?? (await getReceiver(receiverProfileId));
      let opening: Promise<void> | undefined;
      await resolveChannelId({
        receiverProfileId,
        onFailure,
        onResolved({ chatChannelExternalId }) {
          opening = openOwnChatChannel({
            chatChannelExternalId,
            action,
            onBeforeNavigate,
            isStillWanted,
            onAborted() {
              onBeforeNavigate?.();
              openInTab('NewMessage', { profileId: receiverProfileId, ...receiver }, { action: 'push' });
            },
          });
        },
      });
      await opening;
    } catch (error) {
      reportFailure('[Chat] A conversation could not be opened', { error, receiverProfileId });
    } finally {
      onComplete?.();
    }
  };
}
