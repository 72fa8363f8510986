import { useAtomValue } from 'jotai';
import { useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ControlledUpdateAtom, RecommendedUpdateAtom } from '#/states/ControlledUpdate/controlledUpdateAtoms';
import { Color } from '#/theme/Color';
import { laterPart } from '#/platform/loading/laterPart';
import { transition, TransitionView } from '#/platform/transitions';

const RecommendedUpdateBanner = laterPart(() => import('./RecommendedUpdateBanner'));

/** Narrow phones and larger texts make it higher. */
const BANNER_HEIGHT = 88;
const MOVE = transition(['top', 'height', 'opacity'], 300);

/** Pushes the screens down to make room for the recommended update, until it is closed. */
export function BannerProvider({ children }: PropsWithChildren) {
  const { top } = useSafeAreaInsets();
  const decision = useAtomValue(ControlledUpdateAtom);
  const recommended = useAtomValue(RecommendedUpdateAtom);
  const [height, setHeight] = useState(BANNER_HEIGHT);
  const isShown = decision?.updateRecommended === true && recommended?.ignored !== true;

  return (
    <>
      <TransitionView style={[styles.screens, MOVE, { top: isShown ? height : 0 }]}>
        {children}
      </TransitionView>
      <TransitionView
        pointerEvents={isShown ? 'auto' : 'none'}
        style={[styles.banner, MOVE, { height: isShown ? height + top : 0, opacity: isShown ? 1 : 0 }]}
      >
        {isShown && (
          <View onLayout={({ nativeEvent }) => setHeight(Math.max(BANNER_HEIGHT, nativeEvent.layout.height))}>
            <RecommendedUpdateBanner />
          </View>
        )}
      </TransitionView>
    </>
  );
}

const styles = StyleSheet.create({
  screens: { ...StyleSheet.absoluteFill },
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    flexDirection: 'column-reverse',
    backgroundColor: Color.GREEN,
  },
});
