import { StyleSheet, View } from 'react-native';

import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { Color } from '#/theme/Color';

interface Props {
  errorMessage?: string;
  onTryAgain(): void;
  onCancel(): void;
}

/** Takes the form's place when the channel could not be founded or changed. */
export function CommunityChatChannelError({ errorMessage, onTryAgain, onCancel }: Props) {
  const { t } = useLocalization();
  const paddingBottom = useFormSheetBottomPadding(16);
  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <ReadOut role="alert" style={styles.middle}>
        <OBText style={styles.emoji}>💬⚠️</OBText>
        <OBText variant="20BoldParagraph" align="center">
          {t('createCommunityChatChannel.errorTitle')}
        </OBText>
        {!!errorMessage && (
          <OBText color={Color.WHITE_50} align="center">
            {errorMessage}
          </OBText>
        )}
      </ReadOut>
      <ObluneActionButton label={t('createCommunityChatChannel.errorTryAgain')} onPress={onTryAgain} />
      <ObluneActionButton
        colorVariant="secondary"
        label={t('createCommunityChatChannel.errorCancel')}
        onPress={onCancel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, paddingHorizontal: 16 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  emoji: { fontSize: 48, lineHeight: 58 },
});
