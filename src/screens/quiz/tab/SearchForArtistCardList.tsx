import { keepPreviousData } from '@tanstack/react-query';
import { Image } from 'expo-image';
import { useDeferredValue, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import {
  useCached_SearchQuizzableArtistQuery,
  type Cached_SearchQuizzableArtistQuery,
  type QuizSubjectFragment,
} from '#/api/oblune/graphql/generated';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { Icon } from '#/components/icons/Icon';
import { IconFontButton } from '#/components/icons/IconFontButton';
import { Picture } from '#/components/images/Picture';
import { TextInput } from '#/components/inputs/TextInput';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { OBText } from '#/components/text/OBText';
import { useTimeout } from '#/hooks/animation/useTimeout';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useHandleGoBack } from '#/hooks/navigation/useHandleGoBack';
import type { useSingleTap } from '#/hooks/state/useSingleTap';
import { navigateToMusicQuizSubject } from '#/navigation/navigateTo';
import { hapticFeedback } from '#/platform/haptics';
import { PUT_AWAY_BY_DRAG } from '#/platform/keyboard';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { getFieldFont } from '#/theme/FontStyles';

/** The start page has slid over the tab by then. */
const COVERED_AFTER_MS = 500;

const toSubjects = ({ searchQuizSubjects }: Cached_SearchQuizzableArtistQuery) => searchQuizSubjects.data;

interface Props {
  close(): void;
  singleTap: ReturnType<typeof useSingleTap>;
}

export function SearchForArtistCardList({ close, singleTap }: Props) {
  const { t } = useLocalization();
  const [text, setText] = useState('');
  const searchText = useDeferredValue(text);
  const subjects = useCached_SearchQuizzableArtistQuery(
    { searchText },
    { placeholderData: keepPreviousData, select: toSubjects },
  );
  const startTimeout = useTimeout();

  useHandleGoBack(() => {
    close();
    return true;
  });

  const pick = ({ id, name, picture, colour }: QuizSubjectFragment) => {
    hapticFeedback('selection');
    void Image.prefetch(picture, 'disk');
    navigateToMusicQuizSubject({ quizSubjectId: id, name, picture, colour }, 'push');
    // Until then the tab beneath would show.
    startTimeout(close, COVERED_AFTER_MS);
  };

  return (
    <Appearing style={StyleSheet.absoluteFill}>
      <ObluneBlurView intensity={80} style={styles.cover}>
        <TextInput
          autoFocus
          value={text}
          onChangeText={setText}
          placeholder={t('musicQuiz.searchForArtist.inputPlaceholder')}
          placeholderTextColor={Color.WHITE_50}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="search"
          leadingIcon={<Icon name="search" size={20} />}
          trailingIcon={
            <IconFontButton
              icon="xRounded"
              size={16}
              hitSlop={10}
              haptic="selection"
              accessibilityLabel={t('common.close')}
              onPress={() => singleTap(close)}
            />
          }
          containerStyle={styles.field}
          style={getFieldFont('14RegularParagraph')}
        />
        {text === '' && (
          <OBText variant="12BoldParagraph" style={styles.trending}>
            {t('musicQuiz.searchForArtist.trendingArtists')}
          </OBText>
        )}
        <FlatList
          data={subjects.data}
          keyExtractor={({ id }) => String(id)}
          keyboardShouldPersistTaps="handled"
          {...PUT_AWAY_BY_DRAG}
          contentContainerStyle={styles.list}
          ListEmptyComponent={
            <Loaded
              of={{ ...subjects, query: searchText }}
              size="list"
              waiting={<WaitingRows />}
              empty={<Placeholder glyph="search" title={t('musicQuiz.searchForArtist.noResults')} />}
            />
          }
          renderItem={({ item }) => (
            <PressableHighlight onPress={() => singleTap(() => pick(item))} style={styles.row}>
              <Picture
                source={item.picture}
                accessibilityLabel=""
                style={[styles.picture, { backgroundColor: item.colour }]}
              />
              <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.name}>
                {item.name}
              </OBText>
            </PressableHighlight>
          )}
        />
      </ObluneBlurView>
    </Appearing>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, paddingTop: 12, paddingHorizontal: 12 },
  field: { borderRadius: 40, borderColor: Color.WHITE_20, backgroundColor: Color.TRANSPARENT },
  trending: { marginTop: 16 },
  list: { paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6, borderRadius: 12 },
  picture: { width: 48, height: 48, borderRadius: 24, overflow: 'hidden' },
  name: { flex: 1 },
});
