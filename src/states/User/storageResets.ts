import { queryClient } from '#/core/query/queryClient';
import { registerReset, runResets, type SessionEnd } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { resetUserScopeAtoms } from '#/core/storage/atomWithStorage';
import { AppStorage, lockUserStorage } from '#/core/storage/stores';
import { dismissDialogs } from '#/platform/dialogs/dialogQueue';
import { IosNativeUserDefaults } from './IosNativeUserDefaults';
import { UserDataAtom } from './userAtoms';

// First of all, so that whatever a dialog's end still changes is forgotten too.
registerReset('forms', dismissDialogs);
registerReset('user', (reason) => {
  AppAtomStore.set(UserDataAtom, null);
  if (reason === 'host-switch') return;

  IosNativeUserDefaults.clearUserData();
  resetUserScopeAtoms();
});
registerReset('storage', () => AppStorage.clearAll());
registerReset('queries', () => queryClient.removeQueries());

/** Forgets the user on this device, before the backend is told. */
export async function signOutStorageReset(reason: SessionEnd = 'expiry') {
  lockUserStorage(true);
  await runResets(reason);
}

/** For another backend the user is another one; forms and downloads stay. */
export const envChangeStorageReset = () => runResets('host-switch');
