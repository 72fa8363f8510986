import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

import { ENVIRONMENT } from '#/core/settings/buildConstants';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { onShake } from '#/platform/shake';
import { ShakeToSendFeedbackEnabledAtom } from '#/states/Feedback/feedbackAtoms';
import { navigateToFeedback } from './useNavigateToFeedback';

/** Calls the listener for each shake of the phone. */
function useOnShakeEffect(listener: () => void, isEnabled: boolean) {
  const handleShake = useEffectEvent(listener);
  useEffect(() => (isEnabled ? onShake(() => handleShake()) : undefined), [isEnabled]);
}

/** Shaking the phone opens the feedback form. Needs the screens, so it runs beside them. */
export function useOnFeedbackShakeEffect() {
  const isSignedIn = useActiveProfileId() !== undefined;
  const isWanted = useAtomValue(ShakeToSendFeedbackEnabledAtom);
  useOnShakeEffect(
    () => navigateToFeedback('shake_gesture'),
    ENVIRONMENT === 'prod' && isSignedIn && isWanted,
  );
}
