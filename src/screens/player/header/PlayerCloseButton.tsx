import { IconButton } from '#/components/icons/IconButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { HEADER_HEIGHT } from '#/theme/layout';

export function PlayerCloseButton({ onPress }: { onPress(): void }) {
  const { t } = useLocalization();
  return (
    <IconButton
      icon="backArrowDown"
      accessibilityLabel={t('common.close')}
      size={HEADER_HEIGHT}
      onPress={onPress}
    />
  );
}
