import { useSetAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { SearchMusicInput } from '#/components/inputs/SearchMusicInput';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useDebouncedState } from '#/hooks/state/useDebouncedState';
import type { ScreenProps } from '#/navigation/routes';
import { CommunityChatChannelFormAtom } from '#/states/Chat/communityChannelFormAtoms';
import { MainStyles } from '#/theme/layout';
import { addConditionItem, type ConditionItem } from '#/transformers/chat-channel/communityChannelForm';
import { ConditionSearchResults } from './ConditionSearchResults';
import { CONDITION_TEXTS } from './conditionTexts';

const PAUSE_MS = 400;

/** Finds the country, the artist or the record that a condition names. */
export function ConditionItemSearchScreen({
  navigation,
  route,
}: ScreenProps<'CreateCommunityChatChannelConditionSearch'>) {
  const { t } = useLocalization();
  const { conditionType } = route.params;
  const setForm = useSetAtom(CommunityChatChannelFormAtom);
  const { value, setDebounced, debouncedValue } = useDebouncedState('', PAUSE_MS);

  const choose = (item: ConditionItem) => {
    if (!navigation.isFocused()) return;
    setForm(addConditionItem(conditionType, item));
    navigation.goBack();
  };
  return (
    <View style={MainStyles.fill}>
      <FormSheetHeader title={t(`conditionItemSearch.${CONDITION_TEXTS[conditionType].search}`)} />
      <View style={styles.field}>
        <SearchMusicInput
          shouldAutoFocus
          placeholder={t('conditionItemSearch.placeholder')}
          value={value}
          onChangeText={setDebounced}
        />
      </View>
      <ConditionSearchResults type={conditionType} query={debouncedValue} onSelect={choose} />
    </View>
  );
}

const styles = StyleSheet.create({ field: { paddingHorizontal: 16, paddingBottom: 8 } });
