import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { appReferrerAtom, deepLinkParamsAtom } from '#/states/Navigation/deepLinkAtoms';

/** What led the person to the app, sent along when they sign in or up. */
export interface Referral {
  referrer?: string;
  subs?: Record<string, string>;
}

export const readReferral = (): Referral => ({
  referrer: AppAtomStore.get(appReferrerAtom),
  subs: AppAtomStore.get(deepLinkParamsAtom),
});

export function forgetReferral() {
  AppAtomStore.set(appReferrerAtom, undefined);
  AppAtomStore.set(deepLinkParamsAtom, undefined);
}
