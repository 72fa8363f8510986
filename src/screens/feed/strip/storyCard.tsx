import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBFastText } from '#/components/text/OBFastText';

const SIZE = { width: 100, height: 140 };

/** What the cards of the strip above the feed have in common, whoever they show. */
export const storyCard = StyleSheet.create({
  strip: { flexGrow: 0, height: SIZE.height + 12 + 8 },
  content: { gap: 12, paddingHorizontal: 12, paddingTop: 12, paddingBottom: 8 },
  card: { ...SIZE, borderRadius: 20, borderCurve: 'continuous', overflow: 'hidden' },
  portrait: { ...StyleSheet.absoluteFill, ...SIZE },
});

interface NameProps {
  name: string;
  color?: string;
  /** Below the name, at the card's foot. */
  children: ReactNode;
}

export const NamedCard = ({ name, color, children }: NameProps) => (
  <View style={styles.named}>
    <OBFastText variant="13BoldTitle" color={color} numberOfLines={1} style={styles.name}>
      {name}
    </OBFastText>
    {children}
  </View>
);

const black = (strength: number) => `rgba(0, 0, 0, ${strength})`;

/** Lets a name be read over the lightest portrait, and ends without an edge. */
export const NameShade = () => (
  <LinearGradient
    pointerEvents="none"
    colors={[black(0.57), black(0.54), black(0.18), black(0)]}
    locations={[0, 0.2, 0.45, 0.75]}
    style={StyleSheet.absoluteFill}
  />
);

/** Keeps the strip's height, so that no post moves when the cards appear. */
export const StoryCardSkeletons = () => (
  <View style={[storyCard.strip, storyCard.content, styles.waiting]}>
    {[0, 1, 2, 3, 4].map((place) => (
      <Skeleton key={place} {...SIZE} radius={20} style={{ flexShrink: 0 }} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  named: { flex: 1, justifyContent: 'space-between', padding: 8, paddingTop: 12 },
  name: { marginHorizontal: 2 },
  waiting: { flexDirection: 'row', overflow: 'hidden' },
});
