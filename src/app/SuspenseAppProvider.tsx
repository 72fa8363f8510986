import { Fragment, type ComponentType, type PropsWithChildren } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { StackedBottomSheetContext } from '#/hooks/sheets/bottomSheetContexts';
import { DialogHost } from '#/platform/dialogs';
import { PhoneFrame } from '#/platform/frame';
import { GestureRoot } from '#/platform/gestures/GestureRoot';
import { KeyboardProvider } from '#/platform/keyboard';
import { laterPart } from '#/platform/loading/laterPart';
import { SessionReplayProvider } from '#/providers/analytics/SessionReplayProvider';
import { QueryProvider } from '#/providers/api/QueryProvider';
import { AdsProvider } from '#/providers/ads/AdsProvider';
import { AuthProvider } from '#/providers/auth/AuthProvider';
import { AuthSessionListener } from '#/providers/auth/AuthSessionListener';
import { BannerProvider } from '#/providers/banner/BannerProvider';
import { BottomSheetProvider } from '#/providers/bottom-sheet/BottomSheetProvider';
import { SheetHost } from '#/providers/bottom-sheet/SheetHost';
import { ExperimentProvider } from '#/providers/experiments/ExperimentProvider';
import { DownloadProvider } from '#/providers/downloads/DownloadProvider';
import { LocalizationProvider } from '#/providers/localization/LocalizationProvider';
import { MessagesProvider } from '#/providers/chats/MessagesProvider';
import { FeedPostSubmitProvider } from '#/providers/feed-post-submit/FeedPostSubmitProvider';
import { FontsProvider } from '#/providers/fonts/FontsProvider';
import { InAppNotificationProvider } from '#/providers/notifications/InAppNotificationProvider';
import { NotificationProvider } from '#/providers/notifications/NotificationProvider';
import { NativePlayerProvider } from '#/providers/player/NativePlayerProvider';
import { ShareAvailabilityProvider } from '#/providers/sharing/ShareAvailabilityProvider';
import { BlurToastProvider } from '#/providers/toast/BlurToastProvider';
import { ToastProvider } from '#/providers/toast/ToastProvider';
import { AccountVerifiedAlert } from '#/providers/verification/AccountVerifiedAlert';
import { AppNavigationContainer } from './AppNavigationContainer';

const ProfileFriendActionSheet = laterPart(() => import('#/components/friends/ProfileFriendActionSheet'));

const MusicFeedPostRepostActionSheet = laterPart(
  () => import('#/components/feed/MusicFeedPostRepostActionSheet'),
);

type Member = ComponentType<PropsWithChildren>;

const NO_METRICS = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * With the initial measurements at hand, the screens don't wait for later ones. The browser's come from the
 * phone frame.
 */
const SafeArea: Member = ({ children }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics ?? NO_METRICS}>{children}</SafeAreaProvider>
);

const StackedBottomSheetProvider: Member = ({ children }) => (
  <BottomSheetProvider Context={StackedBottomSheetContext}>{children}</BottomSheetProvider>
);

/** Outermost first. Each provider can use those before it; a feature adds its own where it belongs. */
const MEMBERS: Member[] = [
  GestureRoot,
  SafeArea,
  PhoneFrame,
  AuthSessionListener,
  LocalizationProvider,
  QueryProvider,
  ExperimentProvider,
  KeyboardProvider,
  ShareAvailabilityProvider,
  ToastProvider,
  AppNavigationContainer,
  AuthProvider,
  DownloadProvider,
  AdsProvider,
  StackedBottomSheetProvider,
  BottomSheetProvider,
  BlurToastProvider,
  FeedPostSubmitProvider,
  // For the sheets of the providers below.
  SheetHost,
  NativePlayerProvider,
  FontsProvider,
  BannerProvider,
  InAppNotificationProvider,
  NotificationProvider,
  MessagesProvider,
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
      <MusicFeedPostRepostActionSheet />
      <ProfileFriendActionSheet />
      <DialogHost />
    </Tree>
  );
}
