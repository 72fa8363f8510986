import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ActivitySectionTitle } from '#/components/collectables/ActivitySectionTitle';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { PlayerPreviewHighlightedContainer } from '../preview/PlayerPreviewHighlightedContainer';
import type { PlayerSheetParamList } from '../sheet/playerSheetRoutes';
import { CollaboratorRow } from './CollaboratorRow';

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

const styles = StyleSheet.create({
  // The list of walls before it has no card.
  card: { marginTop: 20, marginBottom: 0 },
  rows: { gap: 16 },
});
