import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { useFlag } from '#/hooks/remote-config/useFlag';
import { DspProvidersEnabledAtom } from '#/states/MusicServices/musicServicesAtoms';
import { canConnectAny } from './canConnect';

export const useDspProvidersEnabledFF = () => ({
  isDspProvidersEnabled:
    useFlag(DspProvidersEnabledAtom, useFirebaseRemoteConfig().isDspProvidersEnabled) && canConnectAny,
});
