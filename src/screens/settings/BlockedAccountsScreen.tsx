import { PressableList } from '#/components/lists/PressableList';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { formatHandle } from '#/transformers/formatting/names';
import { BlockedAccountRow } from './BlockedAccountRow';
import { useBlockedAccountsScreen } from './useBlockedAccountsScreen';

interface EmptyProps {
  icon: string;
  title: string;
  description: string;
}

const BlockedAccountsEmpty = ({ icon, title, description }: EmptyProps) => (
  <Placeholder emoji={icon} title={title} subtitle={description} />
);

export function BlockedAccountsScreen() {
  const { t } = useLocalization();
  const { profiles, query, getIsBlocked, toggleBlockedState } = useBlockedAccountsScreen();

  return (
    <PressableList
      data={profiles}
      keyExtractor={({ id }) => String(id)}
      getItemLabel={({ handle }) => formatHandle(handle)}
      // The row responds to touches, but leads nowhere.
      onPressItem={() => {}}
      renderItem={(profile) => (
        <BlockedAccountRow
          item={profile}
          blocked={getIsBlocked(profile)}
          blockedLabel={t('settings.blockedAccounts.blocked')}
          blockLabel={t('common.block')}
          onPress={() => void toggleBlockedState(profile)}
        />
      )}
      of={query}
      EmptyListComponent={
        <BlockedAccountsEmpty
          icon={t('settings.blockedAccounts.empty.icon')}
          title={t('settings.blockedAccounts.empty.title')}
          description={t('settings.blockedAccounts.empty.description')}
        />
      }
    />
  );
}
