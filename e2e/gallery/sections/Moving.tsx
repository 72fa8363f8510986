import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { CircularProgress } from '#/components/effects/CircularProgress';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { RepeatedLinesAnimation } from '#/components/effects/RepeatedLinesAnimation';
import { Shimmer } from '#/components/effects/Shimmer';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

export function Moving() {
  const percentage = useSharedValue(64);
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 }}>
      <LottieIcon source={require('#/assets/motion/splash.json')} />
      <RepeatedLinesAnimation />
      <CircularProgress
        percentage={percentage}
        radius={20}
        strokeWidth={4}
        progressGradient={{ startColor: Color.BLUE, endColor: Color.PINK }}
      />
      <Shimmer color={Color.WHITE_20}>
        <View style={{ width: 120, height: 40, borderRadius: 8, backgroundColor: Color.WHITE_10 }} />
      </Shimmer>
      <ObluneBlurView intensity={60} style={{ padding: 12, borderRadius: 12 }}>
        <OBText>Behind glass</OBText>
      </ObluneBlurView>
    </View>
  );
}
