import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { ReferralCodeChip } from '#/components/referral-code/ReferralCodeChip';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';

export function SettingsReferralCode() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const referralCode = useActiveProfile()?.referralCode;
  if (!referralCode) return null;

  const openHelpPopup = () => navigation.navigate('SettingsContactUs');

  return (
    <View style={styles.block}>
      <ReferralCodeChip code={referralCode} testID="settings.referral-code" />
      <PressableOpacity
        testID="settings.referral-code-help"
        haptic="selection"
        style={styles.help}
        onPress={openHelpPopup}
      >
        <View style={styles.badge}>
          <Icon name="questionMark" size={10} color={Color.WHITE_80} />
        </View>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
          {t('settings.referralCode.helpLink')}
        </OBText>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: 16 },
  help: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  badge: { ...disc(16), backgroundColor: Color.WHITE_10 },
});
