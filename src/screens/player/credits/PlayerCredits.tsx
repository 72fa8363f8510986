import { useNavigation, useRoute, type NavigationProp, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ActivitySectionTitle } from '#/components/collectables/ActivitySectionTitle';
import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Color, FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import type { Collaborator } from '#/transformers/item/itemTrackPage';
import { PlayerPreviewHighlightedContainer } from '../preview/PlayerPreviewHighlightedContainer';
import { PlayerSheetList } from '../sheet/PlayerSheetList';
import type { PlayerSheetParamList } from '../sheet/playerSheetRoutes';

const PREVIEW_LIMIT = 3;

/** The first of those who made the track. */
export function PlayerCredits(track: PlayerSheetParamList['PlayerCredits']) {
  const { t } = useLocalization();
  const navigation = useNavigation<NavigationProp<PlayerSheetParamList>>();
  const { collaborators } = track;
  return (
    <PlayerPreviewHighlightedContainer style={styles.card}>
      <ActivitySectionTitle
        title={t('player.sections.credits.title')}
        enableShowAll={collaborators.length > PREVIEW_LIMIT}
        onShowAllPress={() => navigation.navigate('PlayerCredits', track)}
      />
      <View style={styles.rows}>
        {collaborators.slice(0, PREVIEW_LIMIT).map((collaborator) => (
          <CollaboratorRow key={collaborator.profileId} {...collaborator} />
        ))}
      </View>
    </PlayerPreviewHighlightedContainer>
  );
}

export function PlayerCreditsScreen() {
  const { collaborators, trackName, artistName } =
    useRoute<RouteProp<PlayerSheetParamList, 'PlayerCredits'>>().params;
  return (
    <View style={styles.screen}>
      <FormSheetHeader isOnBottomSheetModal title={trackName} subtitle={artistName} />
      <PlayerSheetList
        data={collaborators}
        keyExtractor={({ profileId }) => String(profileId)}
        renderItem={({ item }) => <CollaboratorRow {...item} />}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

function CollaboratorRow({ profileId, handle, name }: Collaborator) {
  const { t } = useLocalization();
  return (
    <PressableOpacity
      haptic="selection"
      onPress={() => navigateToProfile({ profileId, handle, isArtist: true })}
      style={styles.row}
    >
      <OBText variant="14BoldParagraph" numberOfLines={1}>
        {name}
      </OBText>
      <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
        {t('player.sections.credits.categories.artist')}
      </OBText>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  // The list of walls before it has no card.
  card: { marginTop: 20, marginBottom: 0 },
  rows: { gap: 16 },
  screen: { flex: 1, backgroundColor: FORM_SHEET_BACKGROUND_COLOR },
  content: { padding: 16, gap: 16 },
  row: { gap: 2 },
});
