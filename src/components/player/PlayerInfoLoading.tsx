import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';

export const PlayerInfoLoading = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ gap: 4 }, style]}>
    <Skeleton height={12} />
    <Skeleton height={12} />
  </View>
);
