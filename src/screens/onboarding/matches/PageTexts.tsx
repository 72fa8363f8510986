import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  icon: string;
  title: string;
  subtitle: string;
  /** Stands in the middle of the page. */
  isCentred?: boolean;
}

export const PageTexts = ({ icon, title, subtitle, isCentred }: Props) => (
  <View style={[styles.texts, isCentred && styles.centred]}>
    <OBText aria-hidden variant="24BoldTitle">
      {icon}
    </OBText>
    <OBText role="heading" variant="24BoldTitle" align="center">
      {title}
    </OBText>
    <OBText color={Color.WHITE_50} align="center">
      {subtitle}
    </OBText>
  </View>
);

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: 6 },
  centred: { flex: 1, justifyContent: 'center' },
});
