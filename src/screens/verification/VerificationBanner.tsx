import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

const LOOKS = {
  green: { ground: Color.GREEN_20, text: Color.GREEN },
  orange: { ground: Color.ORANGE_20, text: Color.ORANGE },
};

interface Props {
  look: keyof typeof LOOKS;
  children: string;
}

export const VerificationBanner = ({ look, children }: Props) => (
  <View style={[styles.banner, { backgroundColor: LOOKS[look].ground }]}>
    <OBText variant="12BoldParagraph" align="center" color={LOOKS[look].text}>
      {children}
    </OBText>
  </View>
);

const styles = StyleSheet.create({
  banner: {
    minHeight: 54,
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderCurve: 'continuous',
  },
});
