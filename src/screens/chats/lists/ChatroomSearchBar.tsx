import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { CancelableTextInput, type CancelableTextInputProps } from '#/components/inputs/CancelableTextInput';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

type Props = Pick<CancelableTextInputProps, 'value' | 'onChangeText' | 'inputRef' | 'containerStyle'>;

export function ChatroomSearchBar(props: Props) {
  const { t } = useLocalization();
  return (
    <CancelableTextInput
      {...props}
      clearable
      leadingIcon={<Icon name="search" size={20} color={Color.WHITE_95_SOLID} />}
      placeholder={t('chats.channelsSearch.placeholder')}
      placeholderTextColor={Color.WHITE_50}
      cancelLabel={t('chats.channelsSearch.cancel')}
    />
  );
}

/** Says that no conversation matches what was typed. */
export function ChatroomSearchEmptyState({ query }: { query: string }) {
  const { t } = useLocalization();
  return (
    <View role="status" style={styles.empty}>
      <Icon name="search" size={48} color={Color.WHITE_50} />
      <OBText variant="14RegularParagraph" color={Color.WHITE_50} align="center">
        {t('chats.channelsSearch.noResults', { query })}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 12, paddingTop: 60, paddingHorizontal: 32 },
});
