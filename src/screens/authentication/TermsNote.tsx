import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { ServiceSettings } from '#/core/settings/buildConstants';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useLinking } from '#/hooks/navigation/useLinking';
import { Color } from '#/theme/Color';

function useTermsAndPrivacy() {
  const open = useLinking();
  return {
    openTerms: () => open(ServiceSettings.termsUrl),
    openPrivacy: () => open(ServiceSettings.privacyPolicyUrl),
  };
}

export function TermsNote() {
  const { t } = useLocalization();
  const { openTerms, openPrivacy } = useTermsAndPrivacy();
  return (
    <View style={styles.row}>
      <OBText variant="10RegularParagraph" color={Color.WHITE_80}>
        {t('landing.terms.text1')}
      </OBText>
      <PageLink label={t('landing.terms.text2')} onPress={openTerms} />
      <OBText variant="10RegularParagraph" color={Color.WHITE_80}>
        {t('landing.terms.text3')}
      </OBText>
      <PageLink label={t('landing.terms.text4')} onPress={openPrivacy} />
    </View>
  );
}

const PageLink = ({ label, onPress }: { label: string; onPress(): unknown }) => (
  <PressableOpacity role="link" hitSlop={16} onPress={onPress}>
    <OBText variant="10BoldParagraph" color={Color.WHITE}>
      {label}
    </OBText>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 3, marginTop: 8 },
});
