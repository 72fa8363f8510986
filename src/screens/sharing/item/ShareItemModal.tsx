import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PillFace } from '#/components/buttons/PillFace';
import { Icon } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { FullScreenObluneEdges } from '#/components/layout/FullScreenObluneEdges';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Loaded } from '#/components/placeholders/Loaded';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText, type OBTextProps } from '#/components/text/OBText';
import { useUserFeedbackTrigger } from '#/hooks/feedback/useUserFeedbackTrigger';
import { useDefaultSvgStyle } from '#/hooks/layout/useDefaultSvgStyle';
import { useStatusBarStyle } from '#/hooks/layout/useStatusBarStyle';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useObluneSocialHandle } from '#/hooks/sharing/useObluneSocialHandle';
import type { ScreenProps } from '#/navigation/routes';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import { formatDate } from '#/transformers/formatting/moments';
import { CD_HEIGHT, CDImage } from './CDImage';
import { calculateSupportTier, chooseScreenType, type CollectedItem } from './collectedItem';
import { GotEmSvg } from './GotEmSvg';
import { SupporterPositionBadge, SupporterSince } from './SupporterPositionBadge';
import { useShareItemScreen } from './useShareItemScreen';
import { useSharePurchasedCollectableItem } from './useSharePurchasedCollectableItem';

/** Celebrates a release that the person has collected, and offers to tell others. */
export function ShareItemModal({ navigation, route }: ScreenProps<'ShareItemModal'>) {
  const { itemReleaseId, isCollaborator = false, reloadGrid = false } = route.params;
  const read = useShareItemScreen({ itemReleaseId, isCollaborator });
  const collected = read.data ?? null;
  const shareCollectedItem = useSharePurchasedCollectableItem(reloadGrid);
  const { askUserFeedbackIfPossible } = useUserFeedbackTrigger();
  const { verticalInset } = useVerticalInsets();
  const isSharing = useRef(false);
  useStatusBarStyle('light');

  // The feedback question would replace the sheet that the person is about to share with.
  const askForFeedback = useEffectEvent(() => {
    if (!isSharing.current) void askUserFeedbackIfPossible('collected_n_items');
  });
  useEffect(() => navigation.addListener('beforeRemove', () => askForFeedback()), [navigation]);

  const close = () => navigation.goBack();
  const share = () => {
    if (!collected || isSharing.current) return;
    isSharing.current = true;
    close();
    shareCollectedItem(collected);
  };

  const ground = collected ? calculateSupportTier(collected.support.tier).ground : Color.BLACK;
  return (
    <View style={[styles.screen, verticalInset, { backgroundColor: ground }]}>
      <FullScreenObluneEdges padding={20} color={Color.WHITE_95_SOLID} />
      <ShareTag />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Loaded of={read} empty={<ErrorPlaceholder onRetry={read.refetch} />}>
          {(item) => <Celebration collected={item} />}
        </Loaded>
      </ScrollView>
      <Footer collected={collected} onShare={share} onClose={close} />
    </View>
  );
}

function ShareTag() {
  const { t } = useLocalization();
  const { obluneSocialHandle: handle } = useObluneSocialHandle();
  return (
    <OBText variant="12MonoButton" color={Color.WHITE_60} align="center" style={styles.tag}>
      {handle && t('share.shareTag', { handle })}
    </OBText>
  );
}

const REMARK = {
  variant: '12BoldParagraph',
  align: 'center',
  style: { marginTop: 12, paddingHorizontal: 64 },
} as const;

/** The height that the pictures leave to texts and buttons on a low screen. */
const TEXTS_HEIGHT = 338;

function Celebration({ collected }: { collected: CollectedItem }) {
  const { t } = useLocalization();
  const { svgWidth, svgHeight } = useDefaultSvgStyle({ width: 361, height: 150 });
  const { height } = useFrame();
  const { top, bottom } = useVerticalInsets();
  const scale = Math.min(1, (height - top - bottom - TEXTS_HEIGHT) / (svgHeight + CD_HEIGHT));
  const { item, support } = collected;
  const { isDark } = calculateSupportTier(support.tier);
  const type = chooseScreenType(collected);
  return (
    <>
      <GotEmSvg width={svgWidth * scale} color={Color.WHITE_95_SOLID} />
      <CDImage imageUri={item.artwork} scale={scale} />
      <Line numberOfLines={1} style={styles.name}>
        {item.name}
      </Line>
      <Line numberOfLines={1}>{item.artistName}</Line>
      <Line color={Color.WHITE_60}>{formatDate(item.releaseDate, 'yyyy')}</Line>
      {collected.isCollaborator ? (
        <OBText {...REMARK}>
          {t(type === 'COLLABORATOR_NEW_RELEASE' ? 'share.newCollaboration' : 'share.collaboration')}
        </OBText>
      ) : (
        <>
          <SupporterPositionBadge collected={collected} isDark={isDark} />
          <SupporterSince collected={collected} {...REMARK} />
        </>
      )}
    </>
  );
}

const Line = ({ style, ...props }: OBTextProps) => (
  <OBText variant="14BoldTitle" align="center" {...props} style={[styles.line, style]} />
);

interface FooterProps {
  collected: CollectedItem | null;
  onShare(): void;
  onClose(): void;
}

function Footer({ collected, onShare, onClose }: FooterProps) {
  const { t } = useLocalization();
  const isNarrow = useFrame().width < 390;
  const label = t(collected?.isCollaborator ? 'share.shareButton' : 'share.shareSupportButton');
  return (
    <View style={styles.footer}>
      {collected && (
        <PressableOpacity accessibilityLabel={label} onPress={onShare}>
          <PillFace
            label={label}
            leading={<Icon name="share" size={16} color={Color.BLACK} />}
            style={[styles.share, isNarrow && styles.beside]}
            textStyle={styles.shareText}
            allowFontScaling={false}
          />
        </PressableOpacity>
      )}
      <IconButton
        icon="x"
        size={14.4}
        accessibilityLabel={t('common.close')}
        onPress={onClose}
        style={styles.close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  tag: { marginTop: 28, height: 60, paddingHorizontal: 64 },
  content: { flexGrow: 1, alignItems: 'center', paddingBottom: 16 },
  name: { marginTop: 11 },
  line: { marginTop: 4, paddingHorizontal: 16 },
  footer: { flexDirection: 'row', justifyContent: 'center', gap: 12, paddingBottom: 27 },
  share: { backgroundColor: Color.WHITE },
  // Leaves room for the letters in the corners.
  beside: { paddingHorizontal: 8 },
  shareText: { color: Color.BLACK },
  close: { ...disc(44), backgroundColor: Color.WHITE_20 },
});
