import { StyleSheet, View } from 'react-native';

import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { JoinChatroomButton } from '#/components/chats/JoinedArtistChatroomItem';
import { CancelableTextInput } from '#/components/inputs/CancelableTextInput';
import { Icon } from '#/components/icons/Icon';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { SearchResultsPressableList } from '#/components/search/SearchResultsPressableList';
import { useSearchProfiles } from '#/hooks/search/useSearchProfiles';
import { useDebouncedState } from '#/hooks/state/useDebouncedState';
import type { PublicProfile } from '#/transformers/profile/types';
import { getProfileColourId } from '#/utils/profileColours';

const REST_MS = 400;

/** Searches for artists once the person stops typing. */
export function useArtistSearch() {
  const { value: searchText, setDebounced: setSearchText, debouncedValue } = useDebouncedState('', REST_MS);
  const search = useSearchProfiles({ query: debouncedValue, artists: true, cached: false });
  // Until typing pauses, nobody knows what there is.
  const isInitialLoading = search.isInitialLoading || searchText !== debouncedValue;
  return { searchText, setSearchText, results: { ...search, isInitialLoading } };
}

interface InputProps {
  value: string;
  onChangeText(text: string): void;
  placeholder: string;
}

export const ArtistSearchInput = (props: InputProps) => (
  <View style={styles.search}>
    <CancelableTextInput
      {...props}
      clearable
      leadingIcon={<Icon name="search" size={20} />}
      autoComplete="off"
      autoCapitalize="none"
    />
  </View>
);

type Room = { chatChannelExternalId: string };

interface ResultsProps extends Pick<ReturnType<typeof useArtistSearch>, 'searchText' | 'results'> {
  onJoin(room: Room): void;
  onLeave(room: Room): void;
}

export function ArtistSearchResults({
  searchText,
  results: { isInitialLoading, onPress, ...results },
  onJoin,
  onLeave,
}: ResultsProps) {
  const renderButton = ({ name, chatChannelExternalId, chatChannelJoined }: PublicProfile) => {
    if (!chatChannelExternalId) return null;
    const joined = chatChannelJoined ?? false;
    const change = joined ? onLeave : onJoin;
    return (
      <JoinChatroomButton name={name} joined={joined} onPress={() => change({ chatChannelExternalId })} />
    );
  };
  return (
    <SearchResultsPressableList
      {...results}
      query={searchText}
      isLoading={isInitialLoading}
      onPressItem={onPress}
      renderItem={(artist) => (
        <PressableListItem.Row>
          <AvatarWithDetails
            handle={artist.name}
            topText={artist.name}
            picture={artist.picture}
            avatarColourMix={artist.avatarColourMix ?? getProfileColourId(artist.name)}
          />
          {renderButton(artist)}
        </PressableListItem.Row>
      )}
    />
  );
}

const styles = StyleSheet.create({ search: { paddingHorizontal: 16, paddingVertical: 8 } });
