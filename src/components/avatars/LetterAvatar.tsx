import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Font } from '#/theme/FontStyles';
import { formatAvatarText, getProfileColours } from '#/utils/profileColours';

export interface LetterAvatarProps {
  text?: string | null;
  avatarColourMix?: number | null;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** In the feed, handles come with it. */
const HANDLE_SIGN = /^=/;

export function LetterAvatar({
  size,
  text,
  avatarColourMix,
  fontSize = size * 0.45,
  style,
}: LetterAvatarProps & { size: number }) {
  const { background, letter } = getProfileColours(avatarColourMix, text);
  return (
    <View
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: background },
        style,
      ]}
    >
      <Text allowFontScaling={false} style={{ fontFamily: Font.BOLD, fontSize, color: letter }}>
        {formatAvatarText(text?.replace(HANDLE_SIGN, ''))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
