import { atom } from 'jotai';

import { MainUserProfileAtom, UserDataAtom } from '#/states/User/userAtoms';

/** Whether the active profile's user has proved who they are. */
export const IsVerifiedProfileAtom = atom(
  (get) => get(MainUserProfileAtom)?.isVerified ?? false,
  (_get, set, isVerified: boolean) =>
    set(UserDataAtom, (data) => {
      const [first, ...others] = data?.user?.profiles ?? [];
      return data && first
        ? { ...data, user: { ...data.user, profiles: [{ ...first, isVerified }, ...others] } }
        : data;
    }),
);

interface AlertMethods {
  /** Without a duration the alert stays until it is dismissed. */
  show(durationMs?: number): void;
  dismiss(): void;
}

export const NO_ALERT: AlertMethods = { show() {}, dismiss() {} };

/** The mounted alert's methods; before it stands there is nothing to show. */
export const AccountVerifiedAlertMethodsAtom = atom(NO_ALERT);
