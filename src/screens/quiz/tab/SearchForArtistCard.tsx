import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useSingleTap } from '#/hooks/state/useSingleTap';
import { Color } from '#/theme/Color';
import { FeaturedRows } from './FeaturedRows';
import { SearchForArtistCardList } from './SearchForArtistCardList';

interface Props {
  isSearching: boolean;
  openSearch(): void;
  closeSearch(): void;
}

export function SearchForArtistCard({ isSearching, openSearch, closeSearch }: Props) {
  const { t } = useLocalization();
  // The search and the featured subjects lie in the same place.
  const singleTap = useSingleTap();
  return (
    <View style={styles.card}>
      <MoonRecord />
      <FeaturedRows singleTap={singleTap} />
      <View style={styles.foot}>
        <OBText
          role="heading"
          variant="28ExtendedUltra"
          color={Color.BLACK}
          align="center"
          maxFontSizeMultiplier={1}
        >
          {t('musicQuiz.searchForArtist.title')}
        </OBText>
        <OBText variant="14BoldParagraph" color={Color.BLACK} align="center" style={styles.subtitle}>
          {t('musicQuiz.searchForArtist.subtitle')}
        </OBText>
        <PressableOpacity haptic="selection" onPress={() => singleTap(openSearch)} style={styles.search}>
          <Icon name="search" size={20} color={Color.BLACK_90_SOLID} />
          <OBText color={Color.BLACK_60}>{t('musicQuiz.searchForArtist.inputPlaceholder')}</OBText>
        </PressableOpacity>
      </View>
      {isSearching && <SearchForArtistCardList close={closeSearch} singleTap={singleTap} />}
    </View>
  );
}

const MOON_RADIUS = 300;
const GROOVES = [0.93, 0.86, 0.79];

/** Rises behind the words, so that black letters can be read on the purple. */
const MoonRecord = () => (
  <View pointerEvents="none" style={styles.moon}>
    {GROOVES.map((share) => (
      <View key={share} style={[styles.groove, { margin: MOON_RADIUS * (1 - share) }]} />
    ))}
  </View>
);

const PURPLE = '#9012FF';
const FOOT_HEIGHT = 208;

const styles = StyleSheet.create({
  card: {
    flex: 1,
    paddingTop: 12,
    borderRadius: 20,
    borderCurve: 'continuous',
    overflow: 'hidden',
    backgroundColor: PURPLE,
  },
  foot: { minHeight: FOOT_HEIGHT, alignItems: 'center', paddingTop: 28, paddingHorizontal: 12 },
  subtitle: { marginTop: 8, marginBottom: 12 },
  search: {
    alignSelf: 'stretch',
    height: 48,
    marginTop: 'auto',
    marginBottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderRadius: 40,
    backgroundColor: Color.WHITE_95_SOLID,
  },
  moon: {
    position: 'absolute',
    top: '100%',
    marginTop: -FOOT_HEIGHT - 34,
    left: '50%',
    width: 2 * MOON_RADIUS,
    height: 2 * MOON_RADIUS,
    marginLeft: -MOON_RADIUS,
    borderRadius: MOON_RADIUS,
    backgroundColor: Color.WHITE_20,
  },
  groove: {
    ...StyleSheet.absoluteFill,
    borderRadius: MOON_RADIUS,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.16)',
  },
});
