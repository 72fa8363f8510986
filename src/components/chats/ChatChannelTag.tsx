import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBTextWithoutLineHeight } from '#/components/text/OBTextWithoutLineHeight';
import { Color } from '#/theme/Color';
import type { TextVariant } from '#/theme/FontStyles';

const HEIGHT = 22;

interface Props {
  name: string;
  picture?: string | null;
  tagColour?: string;
  avatarColourMix?: number;
  height?: number;
  textMaxWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

interface Look {
  radius: number;
  avatarSize: number;
  letterSize: number;
  variant: TextVariant;
  padding: ViewStyle;
}

function lookOf(height: number): Look {
  if (height >= 32) {
    return {
      radius: 12,
      avatarSize: 24,
      letterSize: 14,
      variant: '14BoldParagraph',
      padding: { paddingLeft: 4, paddingRight: 8, paddingVertical: 4 },
    };
  }
  return {
    radius: 40,
    avatarSize: height - 6,
    letterSize: height - 10,
    variant: height === HEIGHT ? '12BoldParagraph' : '10BoldParagraph',
    padding: { paddingLeft: 3, paddingRight: 5 },
  };
}

/** A room as a small chip in its own colour. */
export function ChatChannelTag({
  name,
  picture,
  tagColour = Color.YELLOW,
  avatarColourMix = 1,
  height = HEIGHT,
  textMaxWidth = 160,
  containerStyle,
}: Props) {
  const { radius, avatarSize, letterSize, variant, padding } = lookOf(height);
  return (
    <View
      style={[
        styles.tag,
        padding,
        { height, borderRadius: radius, backgroundColor: tagColour },
        containerStyle,
      ]}
    >
      <Avatar
        size={avatarSize}
        imageAvatarProps={{ src: picture, style: { backgroundColor: Color.BLACK_10 } }}
        letterAvatarProps={{ text: name, fontSize: letterSize, avatarColourMix }}
      />
      <OBTextWithoutLineHeight
        variant={variant}
        color={Color.BLACK}
        numberOfLines={1}
        style={[styles.name, { maxWidth: textMaxWidth }]}
      >
        {name}
      </OBTextWithoutLineHeight>
    </View>
  );
}

export const ChatChannelTagSkeleton = (props: Omit<Parameters<typeof Skeleton>[0], 'height' | 'radius'>) => (
  <Skeleton {...props} height={HEIGHT} radius={40} />
);

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderCurve: 'continuous',
  },
  name: { flexShrink: 1 },
});
