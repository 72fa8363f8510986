import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { formatNumber } from '#/transformers/formatting/numbers';

interface TitleProps {
  title: string;
  /** Not shown when it is 0. */
  count?: number;
  style?: StyleProp<ViewStyle>;
}

const TitleRow = ({
  title,
  count,
  style,
  leading,
  children,
}: TitleProps & { leading?: ReactNode; children?: ReactNode }) => (
  <View style={[styles.row, style]}>
    <View style={styles.title}>
      {leading}
      <OBText role="heading" variant="20BoldParagraph" numberOfLines={1} style={styles.shrink}>
        {title}
      </OBText>
      {!!count && <OBText variant="12MonoButton">{formatNumber(count)}</OBText>}
    </View>
    {children}
  </View>
);

interface ActivitySectionTitleProps extends TitleProps {
  enableShowAll?: boolean;
  onShowAllPress?(): void;
}

/** Heads a section that shows the first entries of a longer list. */
export function ActivitySectionTitle({ enableShowAll, onShowAllPress, ...title }: ActivitySectionTitleProps) {
  const { t } = useLocalization();
  return (
    <TitleRow {...title}>
      {enableShowAll && (
        <PressableOpacity
          accessibilityLabel={`${t('profile.showAll')}: ${title.title}`}
          hitSlop={14}
          onPress={onShowAllPress}
        >
          <OBText variant="14BoldParagraph" color={Color.WHITE_50}>
            {t('profile.showAll')}
          </OBText>
        </PressableOpacity>
      )}
    </TitleRow>
  );
}

interface CloseableActivitySectionTitleProps extends TitleProps {
  onClose?(): void;
  onBack?(): void;
}

/** Heads a list that has a sheet for itself. */
export function CloseableActivitySectionTitle({
  onClose,
  onBack,
  ...title
}: CloseableActivitySectionTitleProps) {
  const { t } = useLocalization();
  return (
    <TitleRow
      {...title}
      leading={
        onBack && (
          <IconButton icon="backArrowLeft" size={19} accessibilityLabel={t('common.back')} onPress={onBack} />
        )
      }
    >
      {onClose && <IconButton icon="x" size={15} accessibilityLabel={t('common.close')} onPress={onClose} />}
    </TitleRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginBottom: 20,
  },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
});
