import { FontDisplay, loadAsync } from 'expo-font';

const FILES = {
  BricolageGrotesque_400Regular: require('@expo-google-fonts/bricolage-grotesque/400Regular/BricolageGrotesque_400Regular.ttf'),
  BricolageGrotesque_700Bold: require('@expo-google-fonts/bricolage-grotesque/700Bold/BricolageGrotesque_700Bold.ttf'),
  BricolageGrotesque_800ExtraBold: require('@expo-google-fonts/bricolage-grotesque/800ExtraBold/BricolageGrotesque_800ExtraBold.ttf'),
  'ObluneMono-Book': require('#/assets/fonts/ObluneMono-Book.ttf'),
  Unbounded_900Black: require('@expo-google-fonts/unbounded/900Black/Unbounded_900Black.ttf'),
};

/** A browser draws its text anew when a typeface arrives, so nothing waits for them. */
export function loadFonts() {
  const fonts = Object.entries(FILES).map(([name, uri]) => [name, { uri, display: FontDisplay.SWAP }]);
  loadAsync(Object.fromEntries(fonts)).catch(() => undefined);
}
