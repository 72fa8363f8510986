import { useRef, useState } from 'react';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { rememberPlace } from '#/navigation/rememberPlace';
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
  const [isReaching, setIsReaching] = useState(false);
  const isBusy = useRef(false);

  const reach = async (receiverProfileId: number, goOn: () => void) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsReaching(true);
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
    isBusy.current = false;
    setIsReaching(false);
  };

  return { reach: (profileId: number, goOn: () => void) => void reach(profileId, goOn), isReaching };
}
