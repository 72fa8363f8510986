import { StyleSheet, View } from 'react-native';

import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { SearchResultsPressableList } from '#/components/search/SearchResultsPressableList';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useSearchProfiles } from '#/hooks/search/useSearchProfiles';
import { formatHandle } from '#/transformers/formatting/names';
import type { PublicProfile } from '#/transformers/profile/types';

interface Props {
  query: string;
  selectedProfileIds: ReadonlySet<number>;
  onPressArtist(profile: PublicProfile): void;
}

export function ChatroomSearchList({ query, selectedProfileIds, onPressArtist }: Props) {
  const { t } = useLocalization();
  const { isInitialLoading, ...search } = useSearchProfiles({ query, artists: true, cached: true });
  return (
    <View style={styles.list}>
      <SearchResultsPressableList
        {...search}
        query={query}
        isLoading={isInitialLoading}
        extraData={selectedProfileIds}
        onPressItem={onPressArtist}
        renderItem={(profile) => {
          const isSelected = selectedProfileIds.has(profile.id);
          return (
            <PressableListItem.Row>
              <AvatarWithDetails
                topText={profile.name}
                bottomText={formatHandle(profile.handle)}
                picture={profile.picture}
                avatarColourMix={profile.avatarColourMix}
              />
              <ObluneMonoButton
                size="small"
                colorVariant={isSelected ? 'secondary' : 'primary'}
                label={t(isSelected ? 'common.selected' : 'common.select')}
                onPress={() => onPressArtist(profile)}
              />
            </PressableListItem.Row>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, alignSelf: 'stretch' },
});
