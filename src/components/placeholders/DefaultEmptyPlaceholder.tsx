import { useLocalization } from '#/hooks/localization/useLocalization';
import { Placeholder } from './Placeholder';

interface DefaultEmptyPlaceholderProps {
  title?: string;
  subtitle?: string;
}

export function DefaultEmptyPlaceholder({ title, subtitle }: DefaultEmptyPlaceholderProps) {
  const { t } = useLocalization();
  return (
    <Placeholder
      glyph="discs"
      title={title ?? t('editGrid.empty.title')}
      subtitle={subtitle ?? t('editGrid.empty.subtitle')}
    />
  );
}
