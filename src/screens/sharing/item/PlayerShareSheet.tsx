import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { Icon, type IconName } from '#/components/icons/Icon';
import { Picture } from '#/components/images/Picture';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import {
  getImageBase64Bytes,
  useAutomaticGenerateCanvasImage,
} from '#/components/sharing/useAutomaticGenerateCanvasImage';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Permission, useDevicePermissions } from '#/hooks/permissions/useDevicePermissions';
import { useShareAvailability } from '#/hooks/sharing/useShareAvailability';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { useBusy } from '#/hooks/state/useBusy';
import { files } from '#/platform/files';
import { shareTo, type ShareTarget } from '#/platform/share';
import { reportFailure } from '#/services/toast/reportFailure';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';

interface Props {
  /** What the picture shows. */
  component: ReactNode;
  /** Of the picture, in points. */
  dimensions: { width: number; height: number };
  /** Only called when the picture was really shared or saved. */
  onShareWith(target: ShareTarget | 'download'): void;
}

const THUMBNAIL = { width: 72, height: 129.6, borderRadius: 5 };

const SHARE_BY: { label: string; icon: IconName; target: ShareTarget }[] = [
  { label: 'Instagram', icon: 'instagram', target: 'instagramStories' },
  { label: 'Facebook', icon: 'facebook', target: 'facebookStories' },
];

async function saveToGallery(picture: string) {
  const uri = await files.writeTemporary(getImageBase64Bytes(picture), 'jpg');
  try {
    await files.saveToGallery(uri);
  } finally {
    void files.delete(uri);
  }
}

/** Makes a picture, and saves or posts it. */
export function PlayerShareSheet({ component, dimensions, onShareWith }: Props) {
  const { t } = useLocalization();
  const { doPermissionUIRequest } = useDevicePermissions();
  const { PrepareImageView, canvasImage, isGenerating, generateCanvasImage } =
    useAutomaticGenerateCanvasImage({
      component,
      dimensions,
      format: 'jpeg',
    });
  const { isBusy, run } = useBusy();
  const paddingBottom = useFormSheetBottomPadding();

  const save = async (picture: string) => {
    if (!(await doPermissionUIRequest(Permission.CameraRoll))) return;
    await saveToGallery(picture);
    onShareWith('download');
    await files
      .openAppGallery()
      .catch((error) => LoggerService.error('Error opening gallery app:', { error }));
  };
  const post = async (picture: string, target: ShareTarget) => {
    await shareTo(target, { picture });
    onShareWith(target);
  };

  /** A failed picture gets another attempt. */
  const withPicture = (failure: string, use: (picture: string) => Promise<void>) =>
    void run(async () => {
      if (!canvasImage) return generateCanvasImage();
      try {
        await use(canvasImage);
      } catch (error) {
        reportFailure(failure, { error });
      }
    });

  return (
    <View style={[styles.sheet, { paddingBottom }]}>
      <View aria-hidden pointerEvents="none" style={styles.bench}>
        {PrepareImageView}
      </View>
      <View style={styles.top}>
        <OBText role="heading" variant="14BoldParagraph" style={styles.title}>
          {t('shareStory.collectedItemTitle')}
        </OBText>
        <Thumbnail picture={canvasImage} />
      </View>
      <ShareSheetActions
        disabled={isGenerating || isBusy}
        onDownload={() => withPicture('Error using camera roll', save)}
        onShareWith={(target) =>
          withPicture('The picture of a collected item could not be shared', (picture) =>
            post(picture, target),
          )
        }
      />
      <ShareSheetFeedback
        loading={isBusy}
        errorMessage={canvasImage || isGenerating ? undefined : t('common.errors.wentWrong')}
      />
    </View>
  );
}

function Thumbnail({ picture }: { picture: string | null }) {
  const { t } = useLocalization();
  return picture ? (
    <View style={styles.thumbnail}>
      <Picture source={picture} accessibilityLabel={t('labels.preview')} style={THUMBNAIL} />
      <View style={styles.check}>
        <Icon name="tick" size={12} />
      </View>
    </View>
  ) : (
    <Skeleton width={THUMBNAIL.width} height={THUMBNAIL.height} radius={THUMBNAIL.borderRadius} />
  );
}

interface ActionsProps {
  disabled: boolean;
  onDownload(): void;
  onShareWith(target: ShareTarget): void;
}

function ShareSheetActions({ disabled, onDownload, onShareWith }: ActionsProps) {
  const { t } = useLocalization();
  const { availability } = useShareAvailability();
  return (
    <View style={styles.actions}>
      <Action
        label={t('shareStory.downloadButtonLabel')}
        icon="download"
        disabled={disabled}
        onPress={onDownload}
      />
      {(availability.stories ? SHARE_BY : []).map(({ label, icon, target }) => (
        <Action
          key={target}
          label={label}
          icon={icon}
          disabled={disabled}
          onPress={() => onShareWith(target)}
        />
      ))}
    </View>
  );
}

const ShareSheetFeedback = ({ loading, errorMessage }: { loading: boolean; errorMessage?: string }) => (
  <View style={styles.feedback}>
    {loading && <ObluneActivityIndicator size="small" />}
    {!loading && errorMessage && (
      <ReadOut role="alert">
        <OBText variant="14BoldParagraph" color={Color.ERROR_RED_LIGHT} align="center">
          {errorMessage}
        </OBText>
      </ReadOut>
    )}
  </View>
);

interface ActionProps {
  label: string;
  icon: IconName;
  disabled: boolean;
  onPress(): void;
}

const Action = ({ label, icon, disabled, onPress }: ActionProps) => (
  <PressableOpacity
    haptic="selection"
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
    style={[styles.action, disabled && styles.disabled]}
  >
    <View style={styles.disc}>
      <Icon name={icon} size={20} />
    </View>
    <OBText variant="12MonoButton" transform="uppercase" color={Color.WHITE_80}>
      {label}
    </OBText>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  sheet: { paddingTop: 8, paddingHorizontal: 16 },
  bench: { ...StyleSheet.absoluteFill, opacity: 0, zIndex: -2000 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  // Its ground may be as dark as the sheet.
  thumbnail: { borderRadius: THUMBNAIL.borderRadius, boxShadow: `0 0 0 1px ${Color.WHITE_20}` },
  check: {
    ...disc(20),
    position: 'absolute',
    right: 6,
    bottom: 6,
    borderWidth: 1,
    borderColor: Color.WHITE_95_SOLID,
    backgroundColor: Color.GREEN,
  },
  actions: { flexDirection: 'row', marginTop: 40 },
  action: { flex: 1, alignItems: 'center', gap: 4 },
  disabled: { opacity: 0.4 },
  disc: { ...disc(40), backgroundColor: Color.BLACK_90_SOLID },
  feedback: { height: 40, justifyContent: 'center' },
});
