import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import type { BlockStatus } from '#/api/oblune/graphql/generated';
import { BackButton } from '#/components/header/BackButton';
import { IconButton } from '#/components/icons/IconButton';
import { OBText } from '#/components/text/OBText';
import { useContactUs } from '#/hooks/contact/useContactUs';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlockStatus } from '#/hooks/profiles/useBlockStatus';
import { useProfileGlobalActions } from '#/hooks/profiles/useProfileGlobalActions';
import { canMakeLinks } from '#/hooks/sharing/makeContentLink';
import { useGenerateAndShareLink } from '#/hooks/sharing/useGenerateAndShareLink';
import { useThemedActionSheet } from '#/hooks/sheets/useThemedActionSheet';
import { navigateToShare } from '#/navigation/navigateTo';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { ShareContent } from '#/navigation/routes';
import type { PageHand } from '#/platform/pager';
import { HeaderHandle } from '#/platform/pager/HeaderHandle';
import { ScrollLinked } from '#/platform/scroll-linked';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import { formatHandle } from '#/transformers/formatting/names';

export const OVERLAY_SHOW_START_POINT = 20;

interface Props {
  profileId?: number;
  handle?: string;
  blockStatus?: BlockStatus | null;
  isPrivateProfile: boolean;
  isAdmin: boolean;
  /** What a shared link shows. */
  coverImage?: string | null;
  hand: PageHand;
  scrollY: SharedValue<number>;
  /** From here on the bar is solid. */
  overlayShowEndPoint: number;
}

interface Row {
  label: string;
  isDestructive?: boolean;
  run?(): unknown;
}

/** Lies over a profile: the way back, whose it is, and what can be done with it. */
export function ProfileScreenHeader({
  profileId,
  handle,
  blockStatus,
  isPrivateProfile,
  isAdmin,
  coverImage,
  hand,
  scrollY,
  overlayShowEndPoint,
}: Props) {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const { openEmail } = useContactUs();
  const { copyLink } = useGenerateAndShareLink();
  const { showActionSheetWithOptions } = useThemedActionSheet();
  const { openBlockingAlert, openUnblockingAlert, openBanAlert } = useProfileGlobalActions();
  const { isBlockedByMe } = useBlockStatus(blockStatus);
  const name = formatHandle(handle);
  const target = profileId === undefined ? undefined : { handle: name, profileId };

  const content: ShareContent | undefined = target && {
    contentVariant: 'profile',
    sourceScreen: isPrivateProfile ? 'private-profile' : 'public-profile',
    deeplinkGenerationData: { publicProfileId: profileId },
    deeplinkShareData: {
      shareTitle: t('profile.share.title', { handle: name }),
      shareImage: coverImage ?? '',
      shareDescription: '',
    },
  };
  const share = () => content && navigateToShare(content);

  const openMenu = () => {
    const isOther = !isPrivateProfile;
    const offered: (Row | false)[] = [
      isOther && {
        label: t('profile.actions.report.label'),
        isDestructive: true,
        run: () => openEmail({ subject: t('profile.actions.report.emailSubject', { handle: name }) }),
      },
      isOther && {
        label: t(isBlockedByMe ? 'profile.actions.unblock.label' : 'profile.actions.block.label'),
        isDestructive: true,
        run: () => target && (isBlockedByMe ? openUnblockingAlert(target) : openBlockingAlert(target)),
      },
      isOther &&
        isAdmin && {
          label: t('profile.actions.ban.label'),
          isDestructive: true,
          run: () => target && openBanAlert(target),
        },
      { label: t('profile.actions.share.label'), run: share },
      // `copyLink` reports failures itself.
      canMakeLinks && {
        label: t('profile.actions.copy.label'),
        run: () => content && copyLink(content).catch(() => {}),
      },
      isPrivateProfile && {
        label: t('profile.actions.settings.label'),
        run: () => openOverTabs('Settings'),
      },
      { label: t('common.cancel') },
    ];
    const rows = offered.filter((row) => row !== false);
    showActionSheetWithOptions(
      {
        title: handle,
        options: rows.map(({ label }) => label),
        cancelButtonIndex: rows.length - 1,
        destructiveButtonIndex: rows.flatMap(({ isDestructive }, index) => (isDestructive ? index : [])),
      },
      (index) => void rows[index ?? -1]?.run?.(),
    );
  };

  return (
    <View style={styles.bar}>
      {/* It keeps taps from the buttons that have been scrolled behind it, but the page can be dragged by it. */}
      <HeaderHandle hand={hand}>
        <View style={[styles.row, { paddingTop: top, height: top + HEADER_HEIGHT }]}>
          <ScrollLinked
            scrollY={scrollY}
            at={[OVERLAY_SHOW_START_POINT, overlayShowEndPoint]}
            opacity={[0, 1]}
            style={styles.ground}
          />
          <View style={styles.side}>
            <BackButton />
          </View>
          <OBText
            role="heading"
            variant="12BoldParagraph"
            align="center"
            numberOfLines={1}
            style={styles.title}
          >
            {name || ' '}
          </OBText>
          <View style={[styles.side, styles.actions]}>
            <IconButton
              icon="sendMessage"
              size={24}
              accessibilityLabel={t('profile.actions.share.label')}
              disabled={!target}
              disabledVisual
              onPress={share}
            />
            <IconButton
              icon="profile3Dots"
              size={17}
              accessibilityLabel={t('profile.actions.more')}
              disabled={!target && !isPrivateProfile}
              disabledVisual
              onPress={openMenu}
            />
          </View>
        </View>
      </HeaderHandle>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    // Android reads first what begins further out.
    left: -1,
    right: -1,
    paddingHorizontal: 1,
    zIndex: 1,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: Color.BLACK_90_SOLID },
  side: { width: 80, flexDirection: 'row', alignItems: 'center' },
  actions: { justifyContent: 'flex-end', gap: 16, paddingRight: 16 },
  title: { flex: 1 },
});
