import { useAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { FormButtonContainer } from '#/components/auth-form/FormButtonContainer';
import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { SearchMusicInput } from '#/components/inputs/SearchMusicInput';
import { PressableList } from '#/components/lists/PressableList';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { useSearchProfiles } from '#/hooks/search/useSearchProfiles';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { useDebouncedState } from '#/hooks/state/useDebouncedState';
import { PUT_AWAY_BY_DRAG } from '#/platform/keyboard';
import { CommunityChatChannelFormAtom } from '#/states/Chat/communityChannelFormAtoms';
import { Color } from '#/theme/Color';
import { disc, MainStyles } from '#/theme/layout';
import { toggleRelatedArtist } from '#/transformers/chat-channel/communityChannelForm';
import type { PublicProfile } from '#/transformers/profile/types';
import { SearchHint } from './SearchHint';

const PAUSE_MS = 500;
/** At the list's end, for the button. */
const BUTTON_ROOM = 108;

/** Chooses the artists that a community channel is about besides its own. */
export function CreateCommunityChatChannelSelectArtistsScreen() {
  const { t } = useLocalization();
  const [{ artists }, setForm] = useAtom(CommunityChatChannelFormAtom);
  const { value, setDebounced, debouncedValue: query } = useDebouncedState('', PAUSE_MS);
  const search = useSearchProfiles({ query, artists: true, cached: false });
  const title = t('createCommunityChatChannelSelectArtists.headerTitle');
  return (
    <View style={MainStyles.fill}>
      <FormSheetHeader title={title} />
      <View style={styles.field}>
        <SearchMusicInput
          shouldAutoFocus
          aria-label={title}
          placeholder={t('conditionItemSearch.placeholder')}
          selectionColor={Color.BLUE_LIGHT}
          value={value}
          onChangeText={setDebounced}
        />
      </View>
      <PressableList
        data={search.data ?? []}
        extraData={artists}
        keyExtractor={({ id }) => String(id)}
        getItemLabel={({ name }) => name}
        renderItem={(profile) => (
          <SelectArtistsRow profile={profile} isSelected={artists.some(({ id }) => id === profile.id)} />
        )}
        onPressItem={({ id, name, picture }) => setForm(toggleRelatedArtist({ id, name, picture }))}
        of={search}
        EmptyListComponent={<SearchHint query={query} />}
        onEndReachedThreshold={0.5}
        {...PUT_AWAY_BY_DRAG}
        paddingBottomOverride={useFormSheetBottomPadding(BUTTON_ROOM)}
      />
      <FormButtonContainer gapAboveKeyboard={12} gapAtRest={28}>
        <ObluneActionButton
          haptic="selection"
          label={t('createCommunityChatChannelSelectArtists.addArtist')}
          onPress={useGoBack()}
          style={styles.button}
        />
      </FormButtonContainer>
    </View>
  );
}

const SelectArtistsRow = ({ profile, isSelected }: { profile: PublicProfile; isSelected: boolean }) => (
  <PressableListItem.Row>
    <View style={styles.row}>
      <ObluneImage source={profile.picture} optimizedSize="sm" style={styles.picture} />
      <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.name}>
        {profile.name}
      </OBText>
      <View style={[styles.circle, isSelected && styles.selected]}>
        {isSelected && <Icon name="tick" size={12} color={Color.BLACK_90_SOLID} />}
      </View>
    </View>
  </PressableListItem.Row>
);

const styles = StyleSheet.create({
  field: { paddingHorizontal: 16, paddingBottom: 8 },
  button: { alignSelf: 'stretch', marginHorizontal: 16 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48, borderRadius: 24, backgroundColor: Color.GRAY },
  name: { flex: 1 },
  circle: { ...disc(20), borderWidth: 1.5, borderColor: Color.WHITE_50 },
  selected: { borderColor: Color.WHITE_95_SOLID, backgroundColor: Color.WHITE_95_SOLID },
});
