import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';

interface BlockedAccountsEmptyProps {
  icon: string;
  title: string;
  description: string;
}

export const BlockedAccountsEmpty = ({ icon, title, description }: BlockedAccountsEmptyProps) => (
  <View style={styles.empty}>
    <OBText aria-hidden variant="48BoldTitle">
      {icon}
    </OBText>
    <OBText variant="24BoldTitle" align="center">
      {title}
    </OBText>
    <OBText variant="14RegularParagraph" color={Color.WHITE_80} align="center">
      {description}
    </OBText>
  </View>
);

const styles = StyleSheet.create({
  empty: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING_VERTICAL[8],
    paddingHorizontal: SPACING_HORIZONTAL[24],
  },
});
