import { useCallback } from 'react';

import { useUserId } from '#/hooks/user/useUser';
import { isStillSignedIn } from '#/states/User/userAtoms';

/** Whether a late message from a screen still concerns the person for whom it was rendered. */
export function useIsStillConcerned() {
  const userId = useUserId();
  return useCallback(() => userId === null || isStillSignedIn(userId), [userId]);
}
