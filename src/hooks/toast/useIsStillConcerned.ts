import { useCallback } from 'react';

import { useUserId } from '#/hooks/user/useUser';
import { isStillSignedIn } from '#/states/User/userAtoms';

/** Whether what a screen has to say late still concerns the person for whom it was drawn. */
export function useIsStillConcerned() {
  const userId = useUserId();
  return useCallback(() => userId === null || isStillSignedIn(userId), [userId]);
}
