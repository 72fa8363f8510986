import { Placeholder } from '#/components/placeholders/Placeholder';
import { useLocalization } from '#/hooks/localization/useLocalization';

/** Stands in place of a checkout whose answer got lost: paying again might pay twice. */
export function UnclearPayment() {
  const { t } = useLocalization();
  return (
    <Placeholder
      role="status"
      size="list"
      emoji="📡"
      title={t('collectableCollection.unclear.title')}
      subtitle={t('collectableCollection.unclear.subtitle')}
    />
  );
}
