import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  label: string;
  leading?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Off where there is no room for larger letters. */
  allowFontScaling?: boolean;
}

/** How a pill looks. It does nothing itself: put it into something that can be pressed. */
export const PillFace = ({ label, leading, style, textStyle, allowFontScaling }: Props) => (
  <View style={[styles.pill, style]}>
    {leading}
    {label !== '' && (
      <OBText
        variant="12MonoButton"
        transform="uppercase"
        numberOfLines={1}
        allowFontScaling={allowFontScaling}
        style={textStyle}
      >
        {label}
      </OBText>
    )}
  </View>
);

const styles = StyleSheet.create({
  pill: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 24,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
});
