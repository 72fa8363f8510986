import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  title: string;
  rightSideLabel?: string;
  subtitle?: string;
}

export const EarnCreditsSection = ({
  title,
  rightSideLabel,
  subtitle,
  children,
}: PropsWithChildren<Props>) => (
  <View style={styles.section}>
    <View>
      <View style={styles.title}>
        <OBText role="heading" variant="18BoldParagraph" style={styles.shrink}>
          {title}
        </OBText>
        {rightSideLabel && (
          <OBText variant="12RegularParagraph" color={Color.WHITE_80}>
            {rightSideLabel}
          </OBText>
        )}
      </View>
      {subtitle && (
        <OBText variant="12RegularParagraph" color={Color.WHITE_50} style={styles.subtitle}>
          {subtitle}
        </OBText>
      )}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  shrink: { flexShrink: 1 },
  subtitle: { marginVertical: 4 },
});
