import { Modal, StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { Icon } from '#/components/icons/Icon';
import { QrCode } from '#/components/qr-code/QrCode';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOnScreenBlur } from '#/hooks/sheets/useOnScreenBlur';
import { Color } from '#/theme/Color';

interface Props {
  visible: boolean;
  inviterName: string;
  referralLink: string | null;
  onClose(): void;
}

const QR_SIZE = 205;

/** For a friend nearby, whose phone scans the invitation from the screen. */
export function InviteFriendsQrModal({ visible, inviterName, referralLink, onClose }: Props) {
  const { t } = useLocalization();
  const { verticalInset } = useVerticalInsets();
  useOnScreenBlur(() => visible && onClose());
  return (
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      animationType="fade"
      aria-label={t('inviteFriendsSheet.methodQrCode')}
      onRequestClose={onClose}
    >
      <View style={[styles.page, verticalInset]}>
        <View style={styles.card}>
          <Icon name="obluneWordmark" width={260} color={Color.BLACK} />
          <OBText variant="17BoltTitle" align="center">
            {t('inviteFriendsSheet.qrModalHeadline')}
          </OBText>
          <View style={styles.code}>
            {referralLink ? (
              <QrCode value={referralLink} size={QR_SIZE} label={t('inviteFriendsSheet.methodQrCode')}>
                <Icon name="obluneOutlined" size={40} color={Color.BLACK_90_SOLID} />
              </QrCode>
            ) : (
              <ObluneActivityIndicator color={Color.BLACK_90_SOLID} />
            )}
          </View>
          <View style={styles.inviter}>
            <OBText variant="16BoldParagraph" align="center" numberOfLines={2}>
              {inviterName}
            </OBText>
            <OBText align="center">{t('inviteFriendsSheet.qrModalInviteSuffix')}</OBText>
          </View>
        </View>
        <ObluneMonoButton size="large" colorVariant="secondary" label={t('common.close')} onPress={onClose} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    backgroundColor: Color.BLACK,
  },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    borderRadius: 32,
    borderCurve: 'continuous',
    backgroundColor: Color.BLUE,
  },
  code: {
    minWidth: QR_SIZE + 32,
    minHeight: QR_SIZE + 32,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    borderRadius: 24,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_95_SOLID,
  },
  inviter: { gap: 4 },
});
