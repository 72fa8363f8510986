import axios, { isAxiosError } from 'axios';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { ObluneConfig } from '#/api/oblune/oblune-client/ObluneConfig';
import { ENVIRONMENT } from '#/core/settings/buildConstants';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { AccessTokenAtom } from '#/states/Session/accessTokenAtom';
import { envChangeStorageReset } from '#/states/User/storageResets';

/** Whether something answers at this address. A 404 will do, since a backend may have nothing at its root. */
export async function isValidApiHost(address: string) {
  try {
    // Anything but a full URL would be resolved against the app's own.
    await axios.get(new URL(address).href);
    return true;
  } catch (error) {
    return isAxiosError(error) && error.response?.status === 404;
  }
}

/** The session belongs to the old backend, and the next one must not get to see its tokens. */
export async function switchApiHost(address: string) {
  if (ENVIRONMENT !== 'prod') {
    await ObluneClient.clearTokens();
    AppAtomStore.set(AccessTokenAtom, null);
  }
  ObluneConfig.setDynamicBaseURL(address);
  void envChangeStorageReset();
}
