import { useSetAtom } from 'jotai';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, Keyframe } from 'react-native-reanimated';

import { ObluneSquareButton } from '#/components/buttons/ObluneSquareButton';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { IconButton } from '#/components/icons/IconButton';
import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { useFeedPostSubmit } from '#/hooks/feed/useFeedPostSubmit';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { transition, TransitionView } from '#/platform/transitions';
import { confirm } from '#/services/dialogs/confirm';
import { UploadCardHeightAtom } from '#/states/Feed/feedAtoms';
import { Color } from '#/theme/Color';
import { MAKE_ROOM } from '#/theme/motion';
import { clamp } from '#/utils/clamp';

const RISE = FadeInDown.duration(250);
/** Unseen, it still takes the second tap of a double tap, which would hit the post behind it. */
const VANISH = new Keyframe({ from: { opacity: 0 }, to: { opacity: 0 } }).duration(300);

/** Floats above the tab bar while a post's video is uploaded, and when a post could not be published. */
export function VideoUploadBanner() {
  const {
    uploadStatus,
    uploadProgress,
    uploadNumber,
    isVideoFailed,
    mayBePosted,
    retryFeedPost,
    dismissUpload,
  } = useFeedPostSubmit();
  const setHeight = useSetAtom(UploadCardHeightAtom);
  const isShown = uploadStatus !== 'idle';
  useEffect(() => {
    if (isShown) return () => setHeight(0);
  }, [isShown, setHeight]);
  if (!isShown) return null;
  return (
    <Animated.View
      entering={RISE}
      exiting={VANISH}
      layout={MAKE_ROOM}
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.place}
    >
      <ObluneBlurView intensity={40} style={styles.card}>
        {uploadStatus === 'uploading' ? (
          <UploadingContent progress={uploadProgress} onCancel={() => dismissUpload(uploadNumber)} />
        ) : (
          <FailedContent
            failure={mayBePosted ? 'unclear' : isVideoFailed ? 'failed' : 'failedPost'}
            onRetry={retryFeedPost}
            onDismiss={() => dismissUpload()}
          />
        )}
      </ObluneBlurView>
    </Animated.View>
  );
}

interface RowProps {
  children: ReactNode;
  closeLabel: string;
  onClose(): void;
}

const Row = ({ children, closeLabel, onClose }: RowProps) => (
  <View style={styles.row}>
    {children}
    <IconButton
      icon="closeX"
      size={18}
      haptic="impactMedium"
      hitSlop={12}
      accessibilityLabel={closeLabel}
      onPress={onClose}
    />
  </View>
);

function UploadingContent({ progress, onCancel }: { progress: number; onCancel(): void }) {
  const { t } = useLocalization();
  const askToCancel = async () => {
    const isSure = await confirm({
      title: t('addMusicFeedPostStack.videoUploadBanner.cancelConfirm.title'),
      message: t('addMusicFeedPostStack.videoUploadBanner.cancelConfirm.message'),
      action: t('addMusicFeedPostStack.videoUploadBanner.cancelConfirm.confirm'),
      cancelLabel: t('addMusicFeedPostStack.videoUploadBanner.cancelConfirm.dismiss'),
    });
    if (isSure) onCancel();
  };
  return (
    <>
      <UploadProgressBar progress={progress} />
      <Row
        closeLabel={t('addMusicFeedPostStack.videoUploadBanner.cancelConfirm.title')}
        onClose={() => void askToCancel()}
      >
        <OBText variant="13RegularTitle" style={styles.shrink}>
          {t('addMusicFeedPostStack.videoUploadBanner.uploadingTitle')}
        </OBText>
      </Row>
      <View style={styles.reminder}>
        <OBText variant="11BoldTitle" color={Color.GREEN}>
          {t('addMusicFeedPostStack.videoUploadBanner.copyrightWarningTitle')}
        </OBText>
        <OBText variant="11RegularTitle" color={Color.GREEN}>
          {t('addMusicFeedPostStack.videoUploadBanner.copyrightWarningBody')}
        </OBText>
      </View>
    </>
  );
}

interface FailedContentProps {
  failure: 'unclear' | 'failed' | 'failedPost';
  onRetry(): Promise<void>;
  onDismiss(): void;
}

function FailedContent({ failure, onRetry, onDismiss }: FailedContentProps) {
  const { t } = useLocalization();
  const { run } = useBusy();
  return (
    <>
      <Row closeLabel={t('common.close')} onClose={onDismiss}>
        <ReadOut role="alert" style={styles.shrink}>
          <OBText variant="13BoldTitle">
            {t(`addMusicFeedPostStack.videoUploadBanner.${failure}Title`)}
          </OBText>
        </ReadOut>
      </Row>
      <OBText variant="13RegularTitle" color={Color.WHITE_50}>
        {t(`addMusicFeedPostStack.videoUploadBanner.${failure}Body`)}
      </OBText>
      <ObluneSquareButton
        label={t('addMusicFeedPostStack.videoUploadBanner.retry')}
        haptic="selection"
        hitSlop={12}
        onPress={() => void run(onRetry)}
      />
    </>
  );
}

const PROGRESS_ANIMATION_DURATION_MS = 200;
const GROWTH = transition(['width'], PROGRESS_ANIMATION_DURATION_MS);

/** How much has been sent, from 0 to 1. */
function UploadProgressBar({ progress }: { progress: number }) {
  const percent = clamp(progress, 0, 1) * 100;
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={styles.track}
    >
      <TransitionView style={[styles.fill, GROWTH, { width: `${percent}%` }]} />
    </View>
  );
}

const shape = { height: 4, borderRadius: 4, borderCurve: 'continuous' } as const;

const styles = StyleSheet.create({
  place: { paddingHorizontal: 12 },
  card: {
    gap: 8,
    padding: 12,
    borderRadius: 16,
    borderCurve: 'continuous',
    overflow: 'hidden',
    backgroundColor: Color.BLACK_90,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  shrink: { flexShrink: 1 },
  reminder: {
    gap: 2,
    padding: 8,
    borderRadius: 8,
    borderCurve: 'continuous',
    backgroundColor: Color.GREEN_20,
  },
  track: { ...shape, overflow: 'hidden', backgroundColor: Color.WHITE_10 },
  fill: { ...shape, backgroundColor: Color.WHITE_95_SOLID },
});
