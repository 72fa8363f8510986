import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { copyText } from '#/platform/clipboard';
import { Color } from '#/theme/Color';

interface ReferralCodeChipProps {
  code?: string | null;
  onCopied?(): void;
  testID?: string;
}

/** The code that a person hands out in invitations; a press copies it. */
export function ReferralCodeChip({ code, onCopied, testID }: ReferralCodeChipProps) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  if (!code) return null;

  const copy = async () => {
    if (await copyText(code)) {
      showToast({ title: t('referralCodeChip.copiedToast') });
      onCopied?.();
    } else {
      LoggerService.error('ReferralCodeChip copy failed');
      showToast({ title: t('common.errors.tryAgain') });
    }
  };

  return (
    <View style={styles.column}>
      <PressableOpacity testID={testID} haptic="selection" style={styles.chip} onPress={copy}>
        <Icon name="copy" size={20} />
        <OBText variant="24BoldTitle" numberOfLines={1} style={styles.code}>
          {code}
        </OBText>
      </PressableOpacity>
      <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
        {t('referralCodeChip.label')}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 8 },
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  code: { flexShrink: 1 },
});
