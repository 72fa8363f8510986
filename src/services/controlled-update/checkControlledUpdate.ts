import { LoggerService } from '#/core/logger/LoggerService';
import { markBootTiming } from '#/core/monitoring/onceMarkers';
import { AppConstants } from '#/core/settings/AppConstants';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { appInfo } from '#/platform/app-info';
import { remoteConfigService } from '#/services/remote-config/remoteConfigService';
import { RemoteConfigKeys } from '#/services/remote-config/RemoteConfigKeys';
import {
  ControlledUpdateAtom,
  RecommendedUpdateAtom,
  type ControlledUpdate,
} from '#/states/ControlledUpdate/controlledUpdateAtoms';
import { ControlledUpdateUtils, isControlledUpdateStoreValue } from './ControlledUpdateUtils';

const NO_UPDATE: ControlledUpdate = { updateRequired: false, updateRecommended: false };

/** Outside production there is no store page, and every update counts as offered. */
const NEWEST = '100.0.0';

/** The splash waits this long for an answer; a later one still counts when it comes. */
const GATE_WAIT_MS = 4000;

async function readStoreVersion() {
  const version =
    AppConstants.isPROD === 'true' && appInfo.applicationId
      ? await ControlledUpdateUtils.getLatestAvailableReleaseFromStores()
      : NEWEST;
  markBootTiming('boot.store_version_resolved');
  return version;
}

async function readMinimumVersions() {
  const value = await remoteConfigService.getJsonValue(RemoteConfigKeys.ControlledUpdate);
  markBootTiming('boot.firebase_rc_resolved');
  return value;
}

async function decide(): Promise<ControlledUpdate> {
  const [minimums, storeVersion] = await Promise.all([readMinimumVersions(), readStoreVersion()]);
  const deviceVersion = ControlledUpdateUtils.cleanVersion(appInfo.version ?? '');
  if (!isControlledUpdateStoreValue(minimums) || !storeVersion || !deviceVersion) return NO_UPDATE;

  const isAsked = (controlledVersion: string) =>
    ControlledUpdateUtils.shouldTriggerControlledUpdate({ controlledVersion, storeVersion, deviceVersion });
  const { minSupported, minRecommended } = minimums;

  const updateRequired = isAsked(minSupported);
  if (updateRequired) LoggerService.debug('Update required', { version: minSupported });

  AppAtomStore.set(RecommendedUpdateAtom, (previous) => ({
    version: minRecommended,
    ignored: previous?.version === minRecommended && previous.ignored,
  }));

  const updateRecommended = !updateRequired && isAsked(minRecommended);
  if (updateRecommended) LoggerService.debug('Update recommended', { version: minRecommended });

  markBootTiming('boot.controlled_update_resolved');
  return { updateRequired, updateRecommended };
}

/** Finds out whether this version may still be used, and keeps the answer in `ControlledUpdateAtom`. */
export async function checkControlledUpdate(): Promise<ControlledUpdate> {
  const keep = (decision: ControlledUpdate) => {
    AppAtomStore.set(ControlledUpdateAtom, decision);
    return decision;
  };
  const openGate = setTimeout(() => {
    if (AppAtomStore.get(ControlledUpdateAtom) === null) keep(NO_UPDATE);
  }, GATE_WAIT_MS);

  try {
    return keep(await decide());
  } catch {
    return keep(NO_UPDATE);
  } finally {
    clearTimeout(openGate);
  }
}
