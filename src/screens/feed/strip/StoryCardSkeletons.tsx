import { View } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { storyCard } from './storyCard';

/** Keeps the strip's height, so that no post moves when the cards appear. */
export const StoryCardSkeletons = () => (
  <View style={[storyCard.strip, storyCard.content, { flexDirection: 'row', overflow: 'hidden' }]}>
    {[0, 1, 2, 3, 4].map((place) => (
      <Skeleton key={place} width={100} height={140} radius={20} style={{ flexShrink: 0 }} />
    ))}
  </View>
);
