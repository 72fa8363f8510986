import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { Color } from '#/theme/Color';

const RADIUS = 16;

interface Props extends PropsWithChildren {
  isLoading?: boolean;
  /** How high the card's place is while it loads. */
  loadingLayoutHeight?: number;
  style?: StyleProp<ViewStyle>;
}

/** The card around a section. */
export const PlayerPreviewHighlightedContainer = ({
  isLoading,
  loadingLayoutHeight,
  style,
  children,
}: Props) =>
  isLoading && loadingLayoutHeight ? (
    <Skeleton height={loadingLayoutHeight} radius={RADIUS} style={styles.place} />
  ) : (
    <View style={[styles.card, styles.place, style]}>{children}</View>
  );

const styles = StyleSheet.create({
  place: { marginBottom: 20 },
  card: { padding: 16, borderRadius: RADIUS, borderCurve: 'continuous', backgroundColor: Color.WHITE_10 },
});
