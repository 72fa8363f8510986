import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import { PlayerSheetList } from '../sheet/PlayerSheetList';
import type { PlayerSheetParamList } from '../sheet/playerSheetRoutes';
import { CollaboratorRow } from './CollaboratorRow';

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

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: FORM_SHEET_BACKGROUND_COLOR },
  content: { padding: 16, gap: 16 },
});
