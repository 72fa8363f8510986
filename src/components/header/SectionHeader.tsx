import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { formatNumber } from '#/transformers/formatting/numbers';

interface Props {
  title: string;
  /** How many there are; not shown when it is 0. */
  superscript?: string | number;
  subtitle?: string;
  onShowAllPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function SectionHeader({ title, superscript, subtitle, onShowAllPress, style }: Props) {
  const { t } = useLocalization();
  return (
    <View style={[styles.header, style]}>
      <View style={styles.title}>
        <OBText role="heading" variant="20BoldParagraph" numberOfLines={1} style={styles.shrink}>
          {title}
        </OBText>
        {!!superscript && (
          <OBText variant="12MonoButton">
            {typeof superscript === 'number' ? formatNumber(superscript) : superscript}
          </OBText>
        )}
        {subtitle && (
          <OBText variant="14BoldParagraph" color={Color.WHITE_50} numberOfLines={1} style={styles.shrink}>
            {subtitle}
          </OBText>
        )}
      </View>
      {onShowAllPress && (
        <PressableOpacity
          accessibilityLabel={`${t('profile.sections.header.showAll')}: ${title}`}
          hitSlop={14}
          onPress={onShowAllPress}
        >
          <OBText variant="14BoldParagraph" color={Color.WHITE_50}>
            {t('profile.sections.header.showAll')}
          </OBText>
        </PressableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 16,
  },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
});
