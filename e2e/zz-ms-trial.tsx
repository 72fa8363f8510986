import { NavigationContainer } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DspConnectBanner } from '#/components/music-services/DspConnectBanner';
import { ITunesIcon } from '#/components/music-services/ITunesIcon';
import { openSpotifyTrack } from '#/services/music-services/openTrack';
import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { DialogHost } from '#/platform/dialogs';
import { loadFonts } from '#/platform/fonts';
import { PhoneFrame } from '#/platform/frame';
import { KeyboardProvider } from '#/platform/keyboard';
import { QueryProvider } from '#/providers/api/QueryProvider';
import { LocalizationProvider } from '#/providers/localization/LocalizationProvider';
import { DspProvidersEnabledAtom } from '#/states/MusicServices/musicServicesAtoms';
loadFonts();
AppAtomStore.set(DspProvidersEnabledAtom, true);
const set = (...providers: string[]) =>
  queryClient.setQueryData(['GetUserDspConnections'], {
    userDspConnections: { connections: providers.map((provider) => ({ provider, status: 'NOT_CONNECTED' })) },
  });
set('Spotify', 'AppleMusic');
Object.assign(globalThis, { set, openSpotifyTrack });
export function AppContainer() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <QueryProvider>
        <SafeAreaProvider>
          <PhoneFrame>
            <KeyboardProvider>
              <LocalizationProvider>
                <NavigationContainer>
                  <ScrollView style={{ flex: 1, backgroundColor: '#18181B' }} contentContainerStyle={{ padding: 16, gap: 24 }}>
                    <DspConnectBanner />
                    <ITunesIcon id={2001} />
                    <ITunesIcon artist="mirasol" trackName="Palms" />
                  </ScrollView>
                  <DialogHost />
                </NavigationContainer>
              </LocalizationProvider>
            </KeyboardProvider>
          </PhoneFrame>
        </SafeAreaProvider>
      </QueryProvider>
    </GestureHandlerRootView>
  );
}
