import { ScreenHeader } from '#/components/header/ScreenHeader';
import { LargeTitleHeader } from '#/components/navigation/LargeTitleHeader';
import { getTranslation, type TranslationKey } from '#/localization/translator';
import type { StackOptions } from '#/navigation/createStack';
import { Color, FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';

const sheet = (
  title: TranslationKey,
  sheetAllowedDetents: StackOptions['sheetAllowedDetents'],
): StackOptions => ({
  title: getTranslation(title),
  presentation: 'formSheet',
  sheetAllowedDetents,
  sheetGrabberVisible: true,
  // Android's own are square.
  sheetCornerRadius: 20,
  gestureEnabled: true,
  contentStyle: { backgroundColor: FORM_SHEET_BACKGROUND_COLOR },
});

/** Ways in which a route appears. Screen readers call a sheet by its title. */
export const Appearance = {
  /** A screen under the standard header with this title. */
  titled: (title: TranslationKey): StackOptions => ({
    headerShown: true,
    title: getTranslation(title),
    header: (props) => <ScreenHeader {...props} />,
  }),
  /** The same, with the large title of the main tabs. */
  largeTitled: (title: TranslationKey): StackOptions => ({
    headerShown: true,
    title: getTranslation(title),
    header: (props) => <LargeTitleHeader {...props} />,
  }),
  /** As high as its contents; a swipe closes it. */
  fittedSheet: (title: TranslationKey) => sheet(title, 'fitToContents'),
  /** Rests at the given shares of the screen's height; a swipe closes it. */
  sheetAt: (title: TranslationKey, ...stops: number[]) => sheet(title, stops),
  /** A sheet as high as the screen, which a swipe closes. */
  modal: (title: TranslationKey): StackOptions => ({
    title: getTranslation(title),
    presentation: 'modal',
    gestureEnabled: true,
    contentStyle: { backgroundColor: FORM_SHEET_BACKGROUND_COLOR },
  }),
  fullScreenModal: { presentation: 'fullScreenModal', gestureEnabled: true },
  /** Drawn over the screen before it, which stays visible. */
  overlay: {
    presentation: 'transparentModal',
    animation: 'fade',
    contentStyle: { backgroundColor: Color.TRANSPARENT },
  },
  fadesIn: { animation: 'fade' },
  /** Rises from the bottom and is pulled down again from anywhere. */
  risesFromBottom: {
    animation: 'slide_from_bottom',
    animationDuration: 300,
    gestureEnabled: true,
    fullScreenGestureEnabled: true,
    gestureDirection: 'vertical',
  },
} as const satisfies Record<string, StackOptions | ((...args: never[]) => StackOptions)>;
