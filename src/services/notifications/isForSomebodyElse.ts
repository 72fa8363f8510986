import { AppAtomStore } from '#/core/storage/AppAtomStore';
import type { PushMessage } from '#/platform/push';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';

/** A push may still have been on its way when its recipient left. One that names nobody is for whoever is there. */
export const isForSomebodyElse = ({ data: { recipientProfileId } }: PushMessage) =>
  recipientProfileId !== undefined && recipientProfileId !== String(AppAtomStore.get(ActiveProfileIdAtom));
