import { Asset } from 'expo-asset';

const FILES = {
  BricolageGrotesque_400Regular: require('@expo-google-fonts/bricolage-grotesque/400Regular/BricolageGrotesque_400Regular.ttf'),
  BricolageGrotesque_700Bold: require('@expo-google-fonts/bricolage-grotesque/700Bold/BricolageGrotesque_700Bold.ttf'),
  BricolageGrotesque_800ExtraBold: require('@expo-google-fonts/bricolage-grotesque/800ExtraBold/BricolageGrotesque_800ExtraBold.ttf'),
  'ObluneMono-Book': require('#/assets/fonts/ObluneMono-Book.ttf'),
  Unbounded_900Black: require('@expo-google-fonts/unbounded/900Black/Unbounded_900Black.ttf'),
};

/**
 * Browsers round what a typeface takes above and below its baseline, and move text that is then higher than its line
 * one pixel up. With a little less below, all sizes fit.
 */
const DESCENT: Partial<Record<string, string>> = {
  BricolageGrotesque_400Regular: '24.5%',
  BricolageGrotesque_700Bold: '24.5%',
  BricolageGrotesque_800ExtraBold: '24.5%',
  'ObluneMono-Book': '17%',
};

/** A browser draws its text anew when a typeface arrives, so nothing waits for them. */
export function loadFonts() {
  for (const [name, file] of Object.entries(FILES)) {
    const face = new FontFace(name, `url(${Asset.fromModule(file).uri})`, {
      display: 'swap',
      descentOverride: DESCENT[name] ?? 'normal',
    });
    document.fonts.add(face);
    face.load().catch(() => undefined);
  }
}
