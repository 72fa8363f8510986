import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openInTab } from '#/navigation/openInTab';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';

/** Leads to the wall's editor. */
export function ProfileEditGridButton() {
  const { t } = useLocalization();
  return (
    <PressableOpacity haptic="contextClick" onPress={() => openInTab('EditGrid')} style={styles.button}>
      <Appearing style={styles.row}>
        <OBText variant="10MonoParagraph" transform="uppercase">
          {t('profile.grid.edit')}
        </OBText>
        <View style={styles.disc}>
          <Icon name="edit" size={14} />
        </View>
      </Appearing>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 6,
    paddingLeft: 12,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_81_SOLID,
  },
  disc: { padding: 9, borderRadius: 16, backgroundColor: Color.WHITE_5 },
});
