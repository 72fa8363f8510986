import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SectionHeader } from '#/components/header/SectionHeader';
import { IconButton } from '#/components/icons/IconButton';
import { useLocalization } from '#/hooks/localization/useLocalization';

interface TitleProps {
  title: string;
  /** Not shown when it is 0. */
  count?: number;
  style?: StyleProp<ViewStyle>;
}

interface ActivitySectionTitleProps extends TitleProps {
  enableShowAll?: boolean;
  onShowAllPress?(): void;
}

/** Heads a section that shows the first entries of a longer list. */
export const ActivitySectionTitle = ({
  title,
  count,
  enableShowAll,
  onShowAllPress,
  style,
}: ActivitySectionTitleProps) => (
  <SectionHeader
    title={title}
    superscript={count}
    onShowAllPress={enableShowAll ? onShowAllPress : undefined}
    style={[styles.title, style]}
  />
);

interface CloseableActivitySectionTitleProps extends TitleProps {
  onClose?(): void;
  onBack?(): void;
}

/** Heads a list that has a sheet for itself. */
export function CloseableActivitySectionTitle({
  title,
  count,
  onClose,
  onBack,
  style,
}: CloseableActivitySectionTitleProps) {
  const { t } = useLocalization();
  return (
    <View style={[styles.title, styles.row, style]}>
      {onBack && (
        <IconButton icon="backArrowLeft" size={19} accessibilityLabel={t('common.back')} onPress={onBack} />
      )}
      <SectionHeader title={title} superscript={count} style={styles.between} />
      {onClose && <IconButton icon="x" size={15} accessibilityLabel={t('common.close')} onPress={onClose} />}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  between: { flex: 1, marginBottom: 0 },
});
