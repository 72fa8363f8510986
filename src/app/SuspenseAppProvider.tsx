import { Fragment, type ComponentType, type PropsWithChildren } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { StackedBottomSheetContext } from '#/hooks/sheets/bottomSheetContexts';
import { DialogHost } from '#/platform/dialogs';
import { PhoneFrame } from '#/platform/frame';
import { GestureRoot } from '#/platform/gestures/GestureRoot';
import { KeyboardProvider } from '#/platform/keyboard';
import { SessionReplayProvider } from '#/providers/analytics/SessionReplayProvider';
import { QueryProvider } from '#/providers/api/QueryProvider';
import { AuthProvider } from '#/providers/auth/AuthProvider';
import { BannerProvider } from '#/providers/banner/BannerProvider';
import { BottomSheetProvider } from '#/providers/bottom-sheet/BottomSheetProvider';
import { SheetHost } from '#/providers/bottom-sheet/SheetHost';
import { ExperimentProvider } from '#/providers/experiments/ExperimentProvider';
import { LocalizationProvider } from '#/providers/localization/LocalizationProvider';
import { FontsProvider } from '#/providers/fonts/FontsProvider';
import { InAppNotificationProvider } from '#/providers/notifications/InAppNotificationProvider';
import { NotificationProvider } from '#/providers/notifications/NotificationProvider';
import { NativePlayerProvider } from '#/providers/player/NativePlayerProvider';
import { BlurToastProvider } from '#/providers/toast/BlurToastProvider';
import { ToastProvider } from '#/providers/toast/ToastProvider';
import { AccountVerifiedAlert } from '#/providers/verification/AccountVerifiedAlert';
import { AppNavigationContainer } from './AppNavigationContainer';

type Member = ComponentType<PropsWithChildren>;

const NO_METRICS = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** With the first measures at hand the screens needn't wait for the next ones. The browser's come from the phone frame. */
const SafeArea: Member = ({ children }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics ?? NO_METRICS}>{children}</SafeAreaProvider>
);

const StackedBottomSheetProvider: Member = ({ children }) => (
  <BottomSheetProvider Context={StackedBottomSheetContext}>{children}</BottomSheetProvider>
);

/** Outermost first. Each member can use what stands before it; a feature adds its own provider at its place. */
const MEMBERS: Member[] = [
  GestureRoot,
  SafeArea,
  PhoneFrame,
  QueryProvider,
  ExperimentProvider,
  KeyboardProvider,
  LocalizationProvider,
  ToastProvider,
  AppNavigationContainer,
  AuthProvider,
  StackedBottomSheetProvider,
  BottomSheetProvider,
  BlurToastProvider,
  // For the sheets of the members below.
  SheetHost,
  NativePlayerProvider,
  FontsProvider,
  BannerProvider,
  InAppNotificationProvider,
  NotificationProvider,
  SessionReplayProvider,
  // For the sheets of the screens, which use everything above.
  SheetHost,
];

const Tree = MEMBERS.reduceRight<Member>(
  (Inner, Outer) =>
    ({ children }) => (
      <Outer>
        <Inner>{children}</Inner>
      </Outer>
    ),
  Fragment,
);

export function SuspenseAppProvider({ children }: PropsWithChildren) {
  return (
    <Tree>
      {children}
      <AccountVerifiedAlert />
      <DialogHost />
    </Tree>
  );
}
