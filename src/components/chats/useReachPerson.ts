import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { rememberPlace } from '#/navigation/rememberPlace';
import { whenVerified } from '#/navigation/whenVerified';
import { reportFailure } from '#/services/toast/reportFailure';
import { showErrorToast } from '#/services/toast/systemToasts';
import { FocusedHomeCardIndex } from '#/states/Home/homeDeckAtoms';
import { useGeneratePrivateChatChannelId } from './useHandleChatChannelError';

/** The home deck shows several people on one screen. */
const getCard = () => AppAtomStore.get(FocusedHomeCardIndex);

/**
 * Not everybody can be written to: `reach` calls back once that is settled, if the person is still on screen.
 */
export function useReachPerson() {
  const { t } = useLocalization();
  const resolveChannelId = useGeneratePrivateChatChannelId();
  const { isBusy, run } = useBusy();

  const reach = async (receiverProfileId: number, goOn: () => void) => {
    const isStillThere = rememberPlace();
    const card = getCard();
    try {
      await resolveChannelId({
        receiverProfileId,
        onResolved() {
          if (isStillThere() && getCard() === card) goOn();
        },
        onFailure: () => showErrorToast(t('common.errors.tryAgain')),
      });
    } catch (error) {
      reportFailure('[Chat] Nobody knows whether a person can be written to', { error, receiverProfileId });
    }
  };

  return {
    reach: (profileId: number, goOn: () => void) =>
      whenVerified(() => void run(() => reach(profileId, goOn))),
    isReaching: isBusy,
  };
}
