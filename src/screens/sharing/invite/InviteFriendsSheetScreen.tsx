import { StyleSheet, View } from 'react-native';

import { PillButton } from '#/components/buttons/PillButton';
import { Icon, type IconName } from '#/components/icons/Icon';
import { Loaded } from '#/components/placeholders/Loaded';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { ReferralCodeChip } from '#/components/referral-code/ReferralCodeChip';
import { InviteProgressBar } from '#/components/sharing/InviteProgressBar';
import { SheetScrollView } from '#/components/sheets/SheetScrollView';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { canMakeLinks } from '#/hooks/sharing/makeContentLink';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import type { ScreenProps } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import { InviteFriendsQrModal } from './InviteFriendsQrModal';
import { InviteFriendsSheetHeader } from './InviteFriendsSheetHeader';
import { useInviteFriendsSheetScreen } from './useInviteFriendsSheetScreen';

/** Unlocks a feature by invitations, and closes by itself once enough friends have joined. */
export function InviteFriendsSheetScreen(props: ScreenProps<'InviteFriendsSheet'>) {
  const { t } = useLocalization();
  const sheet = useInviteFriendsSheetScreen(props);
  const { currentInvites, requiredInvites, referralLink } = sheet;
  const paddingBottom = useFormSheetBottomPadding(16);
  return (
    <View style={[styles.sheet, { paddingBottom }]}>
      <SheetScrollView style={styles.scrolling} contentContainerStyle={styles.parts}>
        <InviteFriendsSheetHeader
          header={sheet.params.header}
          missingInvites={sheet.invitations.data && Math.max(requiredInvites - currentInvites, 1)}
        />
        <ReferralCodeChip code={sheet.referralCode} onCopied={sheet.handleReferralCodeCopied} />
        <Loaded of={sheet.invitations} waiting={<InviteProgressCard />} empty={null} size="section">
          {() => <InviteProgressCard progress={{ current: currentInvites, required: requiredInvites }} />}
        </Loaded>
        {canMakeLinks && (
          <View style={styles.methods}>
            <InviteMethodButton
              icon="copy"
              label={t('inviteFriendsSheet.methodCopyLink')}
              onPress={() => void sheet.copyInviteLink()}
            />
            <InviteMethodButton
              icon="qrCode"
              label={t('inviteFriendsSheet.methodQrCode')}
              onPress={() => void sheet.openQrModal()}
            />
          </View>
        )}
      </SheetScrollView>
      {canMakeLinks ? (
        <PillButton
          label={t('inviteFriendsSheet.ctaInviteNow')}
          isLoading={sheet.isMakingLink}
          style={styles.invite}
          onPress={() => void sheet.openNativeShareSheet()}
        />
      ) : (
        <OBText color={Color.WHITE_80} align="center">
          {t('share.noLinks')}
        </OBText>
      )}
      <InviteFriendsQrModal
        visible={sheet.isQrModalVisible}
        inviterName={sheet.inviterName}
        referralLink={referralLink}
        onClose={sheet.closeQrModal}
      />
    </View>
  );
}

interface ProgressProps {
  /** Missing while it loads. */
  progress?: { current: number; required: number };
}

function InviteProgressCard({ progress }: ProgressProps) {
  const { t } = useLocalization();
  return (
    <View style={styles.progress}>
      <OBText variant="14BoldParagraph">{t('inviteFriendsSheet.progressLabel')}</OBText>
      {progress ? <InviteProgressBar {...progress} /> : <Skeleton height={12} radius="round" />}
      <View style={styles.counts}>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
          {t('inviteFriendsSheet.invitesLabel')}
        </OBText>
        {progress && (
          <OBText variant="12BoldParagraph">{t('inviteFriendsSheet.invitesValue', progress)}</OBText>
        )}
      </View>
    </View>
  );
}

interface MethodProps {
  icon: IconName;
  label: string;
  onPress(): void;
}

const InviteMethodButton = ({ icon, label, onPress }: MethodProps) => (
  <PressableOpacity haptic="selection" accessibilityLabel={label} onPress={onPress} style={styles.method}>
    <Icon name={icon} size={24} />
    <OBText variant="12BoldParagraph" align="center">
      {label}
    </OBText>
  </PressableOpacity>
);

const card = {
  padding: 16,
  borderRadius: 16,
  borderCurve: 'continuous',
  backgroundColor: Color.WHITE_5,
} as const;

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, gap: 16, paddingHorizontal: 16 },
  scrolling: { flexGrow: 0, flexShrink: 1 },
  parts: { gap: 16, paddingTop: 32 },
  progress: { ...card, gap: 8 },
  counts: { flexDirection: 'row', justifyContent: 'space-between' },
  methods: { flexDirection: 'row', gap: 8 },
  method: { ...card, flex: 1, alignItems: 'center', gap: 8 },
  invite: { alignSelf: 'stretch' },
});
