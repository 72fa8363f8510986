import { StyleSheet } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import type { Collaborator } from '#/transformers/item/itemTrackPage';

export function CollaboratorRow({ profileId, handle, name }: Collaborator) {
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

const styles = StyleSheet.create({ row: { gap: 2 } });
