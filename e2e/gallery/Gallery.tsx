/*
 * Shows the component sections on one scrolling page, inside the providers and hosts they are
 * rendered with. The query string is read once, when the module loads, and settles which entries
 * of the section table are shown; rendering then goes through that list. Showing another section
 * therefore takes a fresh page load.
 */
import { NavigationContainer } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { OBText } from '#/components/text/OBText';
import { DialogHost } from '#/platform/dialogs';
import { loadFonts } from '#/platform/fonts';
import { PhoneFrame } from '#/platform/frame';
import { KeyboardProvider } from '#/platform/keyboard';
import { QueryProvider } from '#/providers/api/QueryProvider';
import { BottomSheetProvider } from '#/providers/bottom-sheet/BottomSheetProvider';
import { SheetHost } from '#/providers/bottom-sheet/SheetHost';
import { LocalizationProvider } from '#/providers/localization/LocalizationProvider';
import { ToastProvider } from '#/providers/toast/ToastProvider';
import { Color } from '#/theme/Color';
import { Avatars } from './sections/Avatars';
import { Buttons } from './sections/Buttons';
import { Dialogs } from './sections/Dialogs';
import { Headers } from './sections/Headers';
import { Icons } from './sections/Icons';
import { Inputs } from './sections/Inputs';
import { Lists } from './sections/Lists';
import { Moving } from './sections/Moving';
import { Placeholders } from './sections/Placeholders';
import { Sheets } from './sections/Sheets';
import { Tags } from './sections/Tags';
import { Texts } from './sections/Texts';

/**
 * A key serves as the heading, as the value of `section` in the address and, for the browser
 * tests, as the name of the section's file, so the three have to change together. The order here
 * is the order on the page.
 */
const SECTIONS: Record<string, ComponentType> = {
  Texts,
  Buttons,
  Icons,
  Avatars,
  Tags,
  Headers,
  Inputs,
  Sheets,
  Dialogs,
  Lists,
  Placeholders,
  Moving,
};

loadFonts();

/** `?section=Buttons` shows one section alone. */
const only = new URLSearchParams(globalThis.location?.search).get('section');
/**
 * Without a `section`, or without a `location` at all, the whole table is kept. The comparison is
 * exact: `?section=buttons` matches no key and leaves the page without sections.
 */
const shown = Object.entries(SECTIONS).filter(([name]) => !only || name === only);

/** Every component in its states. It replaces the app's root component. */
export function AppContainer() {
  // `DialogHost` stands beside `ToastProvider`, not within it: what it renders can use the
  // localization and keyboard contexts, but not those of toasts, navigation or sheets. The
  // level-one heading above a section is what the browser tests wait for, so its text has to stay
  // the bare key.
  return (
    <GestureHandlerRootView style={styles.fill}>
      <QueryProvider>
        <SafeAreaProvider>
          <PhoneFrame>
            <KeyboardProvider>
              <LocalizationProvider>
                <ToastProvider>
                  <NavigationContainer>
                    <BottomSheetProvider>
                      <SheetHost>
                        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
                          {shown.map(([name, Section]) => (
                            <View key={name} style={styles.section}>
                              <OBText role="heading" aria-level={1} variant="24BoldTitle">
                                {name}
                              </OBText>
                              <Section />
                            </View>
                          ))}
                        </ScrollView>
                      </SheetHost>
                    </BottomSheetProvider>
                  </NavigationContainer>
                </ToastProvider>
                <DialogHost />
              </LocalizationProvider>
            </KeyboardProvider>
          </PhoneFrame>
        </SafeAreaProvider>
      </QueryProvider>
    </GestureHandlerRootView>
  );
}

/**
 * `fill` and `page` take up the height they are given, so the list scrolls inside the frame.
 * Sections lie 40 apart, while a heading and its section are 16 apart.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  content: { padding: 16, gap: 40 },
  section: { gap: 16 },
});
