import { Placeholder } from '#/components/placeholders/Placeholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openOverTabs } from '#/navigation/openOverTabs';

interface Props {
  title?: string;
  description?: string;
  callToAction?: string;
}

/** Points to the way to be seen by more people. */
export function EmptyFriendsScreen({ title, description, callToAction }: Props) {
  const { t } = useLocalization();
  return (
    <Placeholder
      emoji="🤝"
      title={title ?? t('friends.empty.title')}
      subtitle={description ?? t('friends.empty.description')}
      action={{
        label: callToAction ?? t('friends.empty.callToAction.title'),
        hint: t('friends.empty.callToAction.accessibilityHint'),
        onPress: () => openOverTabs('Vuviv'),
      }}
    />
  );
}
