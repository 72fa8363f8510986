import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { CurrentRouteNameAtom } from '#/states/Navigation/navigationAtoms';

/** For code outside screens; the empty text before the first route. */
export const getCurrentRouteName = () => AppAtomStore.get(CurrentRouteNameAtom) ?? '';
