import axios, { isAxiosError } from 'axios';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { ObluneConfig } from '#/api/oblune/oblune-client/ObluneConfig';
import { ENVIRONMENT } from '#/core/settings/buildConstants';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { AccessTokenAtom } from '#/states/Session/accessTokenAtom';
import { envChangeStorageReset } from '#/states/User/storageResets';

/** Whether something answers there. The root of a backend may well be unknown to it. */
export async function isValidApiHost(address: string) {
  try {
    // What is no address would be asked for below the app's own.
    await axios.get(new URL(address).href);
    return true;
  } catch (error) {
    return isAxiosError(error) && error.response?.status === 404;
  }
}

/** The session belongs to the backend that is left, and the next one must not get to see its tokens. */
export async function switchApiHost(address: string) {
  if (ENVIRONMENT !== 'prod') {
    await ObluneClient.clearTokens();
    AppAtomStore.set(AccessTokenAtom, null);
  }
  ObluneConfig.setDynamicBaseURL(address);
  void envChangeStorageReset();
}
