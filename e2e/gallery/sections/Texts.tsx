/*
 * Sets one line in each text style, then shows the special texts: nested, shrinking, loading,
 * blurred, scrolling, cross-fading and animated. Two things change over time. The status is React
 * state, set by the pressable words or the Change button and shown by the cross-fade. The clock is
 * a shared value that a timer writes and ReText reads.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { CrossFadeText } from '#/components/text/CrossFadeText';
import { MarqueeText } from '#/components/text/MarqueeText';
import { OBBlurredText } from '#/components/text/OBBlurredText';
import { OBLoadingText } from '#/components/text/OBLoadingText';
import { OBText } from '#/components/text/OBText';
import { ReText } from '#/components/text/ReText';
import { Color } from '#/theme/Color';
import { FontStyles, type TextVariant } from '#/theme/FontStyles';

/**
 * Uppercase is a key of the styles but is left out of the variants; the rest are shown under their
 * own names.
 */
const variants = Object.keys(FontStyles).filter((name) => name !== 'Uppercase') as TextVariant[];

export function Texts() {
  // Shown until the first tick a second later. Writing to a shared value does not render the
  // component again, so the long list of styles is left alone each second.
  const clock = useSharedValue('03:14');
  // Change switches between two texts. After "Pressed" it goes to "Listening", as anything but
  // "Listening" does.
  const [status, setStatus] = useState('Listening');

  useEffect(() => {
    // Characters 14 to 18 of the ISO text are minutes and seconds: a time of 03:04:05 gives
    // "04:05".
    const timer = setInterval(() => clock.set(new Date().toISOString().slice(14, 19)), 1000);
    // Without this the timer would go on writing after the section has gone.
    return () => clearInterval(timer);
  }, [clock]);

  return (
    <View style={{ gap: 8 }}>
      {variants.map((variant) => (
        <OBText key={variant} variant={variant} numberOfLines={1}>
          {variant}
        </OBText>
      ))}
      <OBText color={Color.WHITE_80}>
        Second text, with a run in{' '}
        <OBText variant="14BoldParagraph" onPress={() => setStatus('Pressed')}>
          it that can be pressed
        </OBText>
      </OBText>
      <OBText variant="24ExtendedUltra" adjustsFontSizeToFit numberOfLines={1} style={{ width: 160 }}>
        1,204,873 points
      </OBText>
      <OBText color={Color.WHITE_50}>Third text, the faintest that carries words</OBText>
      <OBLoadingText loading width={160}>
        Loading
      </OBLoadingText>
      <OBBlurredText isBlurred>Nobody reads this</OBBlurredText>
      <MarqueeText
        width={200}
        variant="14BoldParagraph"
        gradientColors={[Color.BLACK_90_SOLID, Color.TRANSPARENT]}
      >
        A title that is a good deal longer than the place it has
      </MarqueeText>
      <MarqueeText width={200} variant="14BoldParagraph" textStyle={{ textAlign: 'center' }}>
        Short title
      </MarqueeText>
      <CrossFadeText label={status} variant="14BoldParagraph" />
      <ObluneMonoButton
        size="small"
        label="Change"
        onPress={() => setStatus(status === 'Listening' ? 'Gone for a walk' : 'Listening')}
      />
      <ReText accessibilityLabel="Time left" text={clock} variant="24ExtendedUltra" />
    </View>
  );
}
