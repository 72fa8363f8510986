import { Placeholder } from '#/components/placeholders/Placeholder';
import { useLocalization } from '#/hooks/localization/useLocalization';

export function HomeListEmpty({ openFilterSheet }: { openFilterSheet(): void }) {
  const { t } = useLocalization();
  return (
    <Placeholder
      emoji="❤️‍🩹"
      title={t('home.empty.title')}
      subtitle={t('home.empty.subtitle')}
      action={{ label: t('home.empty.changeFilters'), onPress: openFilterSheet }}
    />
  );
}
