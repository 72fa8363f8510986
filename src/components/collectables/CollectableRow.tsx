import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ResourceType } from '#/api/oblune/graphql/generated';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { Badge } from '#/components/tags/Badge';
import { WithExplicitIcon } from '#/components/tags/WithExplicitIcon';
import { OBBlurredText } from '#/components/text/OBBlurredText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import type { AnyItem, ItemState } from '#/transformers/item/types';

const SIZES = { [ResourceType.Album]: 64, [ResourceType.Track]: 48 };
const RADIUS = 4;
const MAX_TEXT_WIDTH = 240;

type Kind = Pick<AnyItem, 'resource'>;

interface CollectableContainerProps extends PropsWithChildren {
  /** Before the content, such as a number. */
  leading?: ReactNode;
  /** At the right end. Pressing it doesn't press the row. */
  trailing?: ReactNode;
  disabled?: boolean;
  /** The content has a button of its own, and buttons can't be nested. */
  holdsButton?: boolean;
  /** Names the row; without it its texts do. */
  label?: string;
  onPress?(): void;
  onLongPress?(): void;
  style?: StyleProp<ViewStyle>;
}

/** The frame of every row that shows a release. */
export const CollectableContainer = ({
  leading,
  trailing,
  disabled,
  holdsButton,
  label,
  onPress,
  onLongPress,
  style,
  children,
}: CollectableContainerProps) => (
  <View style={[styles.container, style]}>
    <PressableOpacity
      role={holdsButton ? 'link' : undefined}
      accessibilityLabel={label}
      haptic="selection"
      hapticLongPress="longPress"
      disabled={disabled}
      disabledVisual
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.pressable}
    >
      {leading && <View style={styles.leading}>{leading}</View>}
      {children}
    </PressableOpacity>
    {trailing}
  </View>
);

interface CollectableImageProps extends Kind {
  artwork?: string | null;
  blurRadius?: number;
}

export function CollectableImage({ artwork, resource, blurRadius }: CollectableImageProps) {
  if (!artwork) return null;
  const side = SIZES[resource];
  return (
    <ObluneImage
      source={artwork}
      blurRadius={blurRadius}
      style={[styles.image, { width: side, height: side }]}
    />
  );
}

export const CollectableImageSkeleton = ({ resource }: Kind) => (
  <Skeleton width={SIZES[resource]} height={SIZES[resource]} radius={RADIUS} />
);

interface CollectableTitleProps extends PropsWithChildren {
  item: Pick<AnyItem, 'name' | 'explicit'>;
  trailing?: ReactNode;
  isBlurred?: boolean;
}

/** The children stand before the text. */
export const CollectableTitle = ({ item, trailing, isBlurred = false, children }: CollectableTitleProps) => (
  <View style={styles.line}>
    {children}
    <WithExplicitIcon isExplicit={item.explicit && !isBlurred}>
      <OBBlurredText isBlurred={isBlurred} variant="14BoldParagraph" numberOfLines={1} style={styles.text}>
        {item.name}
      </OBBlurredText>
    </WithExplicitIcon>
    {trailing}
  </View>
);

interface CollectableDescriptionProps {
  item: Pick<AnyItem, 'state'>;
  label: string;
  leading?: ReactNode;
  isBlurred?: boolean;
}

export const CollectableDescription = ({
  item,
  label,
  leading,
  isBlurred = false,
}: CollectableDescriptionProps) => (
  <View style={styles.line}>
    {leading}
    <CollectableStateBadge state={item.state} style={styles.badge} />
    <OBBlurredText
      isBlurred={isBlurred}
      variant="12RegularParagraph"
      color={Color.WHITE_50}
      numberOfLines={1}
      style={styles.text}
    >
      {label}
    </OBBlurredText>
  </View>
);

/** Says that a release can't be heard, or only in part. */
export function CollectableStateBadge({ state, style }: { state: ItemState; style?: StyleProp<ViewStyle> }) {
  const { t } = useLocalization();
  if (state === 'Available') return null;
  return <Badge label={t(state === 'Preview' ? 'badge.previewOnly' : 'badge.unavailable')} style={style} />;
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pressable: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  leading: { minWidth: 16 },
  image: { borderRadius: RADIUS, borderCurve: 'continuous', backgroundColor: Color.BLACK_81_SOLID },
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, maxWidth: MAX_TEXT_WIDTH },
  badge: { marginRight: 4 },
});
