import { ScrollView, View } from 'react-native';

import { ObluneConfig } from '#/api/oblune/oblune-client/ObluneConfig';
import { SettingsOptionsCard } from '#/components/settings/SettingsOptionsCard';
import { SettingsStyles } from '#/components/settings/SettingsStyles';
import { AppConstants } from '#/core/settings/AppConstants';
import { BUILD_CONSTANTS } from '#/core/settings/buildConstants';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { DeviceStorage } from '#/core/storage/stores';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useShowDebugMenu } from '#/hooks/settings/useShowDebugMenu';
import { AdsService } from '#/services/ads/AdsService';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';
import { PlayerContext } from '#/states/Player/playerContextAtoms';
import { isValidApiHost, switchApiHost } from './apiHost';
import { DebugListAction, DebugListTile, DebugListTileField, DebugListTileToggle } from './DebugListTile';
import { maskSecret } from './maskSecret';
import { useDevFlags } from './useDevFlags';

const SECRETS = new Set([
  'GOOGLE_WEB_API_CLIENT_ID',
  'RUDDER_STACK_WRITE_KEY',
  'STREAMIO_API_KEY',
  'STREAMIO_APP_ID',
  'APPS_FLYER_DEV_KEY',
  'AMPLITUDE_API_KEY',
  'SNAPCHAT_CLIENT_ID',
  'SPOTIFY_CLIENT_ID',
]);

/** What this build was made with, and switches for those who work on it. */
export function DebugScreen() {
  const isAllowed = useShowDebugMenu();
  const { flags, setFlags } = useDevFlags();
  const paddingBottom = useContentBottomPadding();
  if (!isAllowed) return null;

  return (
    <ScrollView contentContainerStyle={{ paddingBottom }}>
      <View style={SettingsStyles.container}>
        <SettingsOptionsCard>
          <DebugListTile label="IOS_BUILD_NUMBER" value={AppConstants.iOSBuildNumber} />
          <DebugListTile label="ANDROID_VERSION_CODE" value={String(AppConstants.androidVersionCode)} />
          <DebugListTile label="APP_VERSION" value={AppConstants.version} />
        </SettingsOptionsCard>
        <SettingsOptionsCard>
          <DebugListAction label="SHOW_AD_DEBUGGER" onPress={AdsService.showDebugger} />
          <DebugListTileField label="SWITCH_ENV" value={ObluneConfig.baseURL} onUpdate={updateApiHost} />
          <DebugListAction label="CLEAR_ACTIVE_PLAYER" onPress={clearActivePlayer} />
          <DebugListAction label="CLEAR_DEVICE_STORAGE" onPress={() => DeviceStorage.clearAll()} />
          <DebugListAction label="RESET_WORLD_CUP_INTRO_SHEET" onPress={resetWorldCupIntroSheet} />
          <DebugListTileToggle
            label="BOTTOM_TAB_ANIMATIONS"
            value={flags.TABS_ANIMATION ?? true}
            onUpdate={(isOn) => setFlags((current) => ({ ...current, TABS_ANIMATION: isOn }))}
          />
        </SettingsOptionsCard>
        <SettingsOptionsCard>
          {Object.entries(BUILD_CONSTANTS).map(([name, value]) => (
            <DebugListTile
              key={name}
              label={name}
              value={SECRETS.has(name) ? maskSecret(String(value)) : String(value)}
            />
          ))}
        </SettingsOptionsCard>
      </View>
    </ScrollView>
  );
}

async function updateApiHost(address: string) {
  if (await isValidApiHost(address)) {
    await switchApiHost(address);
    showSuccessToast('Api Host updated successfully, please restart the app.');
  } else {
    showErrorToast('Invalid API Host. Please enter a valid URL.');
  }
}

const clearActivePlayer = () => AppAtomStore.set(PlayerContext, null);

function resetWorldCupIntroSheet() {
  DeviceStorage.delete('worldCupIntroSheetSeen');
  showSuccessToast('World Cup intro sheet reset — relaunch to see it again.');
}
