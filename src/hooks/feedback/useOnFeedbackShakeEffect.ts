import { useAtomValue } from 'jotai';

import { ENVIRONMENT } from '#/core/settings/buildConstants';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { ShakeToSendFeedbackEnabledAtom } from '#/states/Feedback/feedbackAtoms';
import { navigateToFeedback } from './useNavigateToFeedback';
import { useOnShakeEffect } from './useOnShakeEffect';

/** Shaking the phone opens the feedback form. Needs the screens, so it runs beside them. */
export function useOnFeedbackShakeEffect() {
  const isSignedIn = useActiveProfileId() !== undefined;
  const isWanted = useAtomValue(ShakeToSendFeedbackEnabledAtom);
  useOnShakeEffect(
    () => navigateToFeedback('shake_gesture'),
    ENVIRONMENT === 'prod' && isSignedIn && isWanted,
  );
}
