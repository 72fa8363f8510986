import { Icon } from '#/components/icons/Icon';
import { CancelableTextInput, type CancelableTextInputProps } from '#/components/inputs/CancelableTextInput';
import { Placeholder } from '#/components/placeholders/Placeholder';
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
    <Placeholder
      role="status"
      size="list"
      glyph="search"
      title={t('chats.channelsSearch.noResults', { query })}
    />
  );
}
