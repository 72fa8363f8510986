import { StyleSheet, View, type ViewProps } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';

interface PlaceholderProps extends Pick<ViewProps, 'role'> {
  title: string;
  subtitle?: string;
  /** Shows a button that tries again. */
  onRetry?(): unknown;
}

/** Stands where a list or a screen has nothing to show. */
export function Placeholder({ title, subtitle, onRetry, role }: PlaceholderProps) {
  const { t } = useLocalization();
  return (
    <Appearing style={styles.placeholder}>
      <View role={role} style={styles.texts}>
        <OBText variant="20BoldParagraph" align="center">
          {title}
        </OBText>
        {!!subtitle && (
          <OBText variant="14RegularParagraph" color={Color.WHITE_50} align="center">
            {subtitle}
          </OBText>
        )}
      </View>
      {onRetry && (
        <ObluneMonoButton
          size="medium"
          colorVariant="secondary"
          label={t('common.tryAgain')}
          onPress={() => void onRetry()}
        />
      )}
    </Appearing>
  );
}

const styles = StyleSheet.create({
  placeholder: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING_VERTICAL[16],
    paddingHorizontal: SPACING_HORIZONTAL[24],
    paddingVertical: SPACING_VERTICAL[40],
  },
  texts: { gap: SPACING_VERTICAL[8], maxWidth: 320 },
});
