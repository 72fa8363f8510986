import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { IconFontButton } from '#/components/icons/IconFontButton';
import { ObluneTextInput, type ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { useTimeout } from '#/hooks/animation/useTimeout';
import { useTextInputAutoFocusOnTransitionEnd } from '#/hooks/inputs/useTextInputAutoFocusOnTransitionEnd';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { SearchFacet } from '#/hooks/search/useSearchAnalytics';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { getFieldFont } from '#/theme/FontStyles';
import { FACET_TEXTS } from './SearchFacets';

const REST_MS = 400;

interface Props {
  /** The search term: the text once typing has paused. */
  query: string;
  facet: SearchFacet;
  onChange(query: string): void;
}

export function SearchBar({ query, facet, onChange }: Props) {
  const { t } = useLocalization();
  const placeholder = t(`search.facets.${FACET_TEXTS[facet]}.inputPlaceholder`);
  const { inputRef } = useTextInputAutoFocusOnTransitionEnd<ObluneTextInputHandle>();
  // A new timer replaces the last one, and with it an older text.
  const startTimer = useTimeout();

  const clear = () => {
    inputRef.current?.clear();
    inputRef.current?.focus();
    startTimer(() => onChange(''), 0);
  };
  return (
    <View style={styles.bar}>
      <Icon name="search" size={16} color={Color.WHITE_95_SOLID} />
      <ObluneTextInput
        ref={inputRef}
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={Color.WHITE_50}
        returnKeyType="search"
        autoComplete="off"
        autoCorrect={false}
        autoCapitalize="none"
        onChangeText={(text) => startTimer(() => onChange(text), REST_MS)}
        style={styles.input}
      />
      {query !== '' && (
        <Appearing>
          <IconFontButton
            icon="close"
            size={16}
            color={[Color.WHITE, Color.BLACK]}
            accessibilityLabel={t('labels.clearText')}
            onPress={clear}
          />
        </Appearing>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 30,
    backgroundColor: Color.WHITE_7,
  },
  input: { ...getFieldFont('14RegularParagraph'), flex: 1, minWidth: 0, alignSelf: 'stretch' },
});
