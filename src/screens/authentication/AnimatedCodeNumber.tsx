import { StyleSheet } from 'react-native';
import Animated, { Easing, FadeIn, FadeOut, FlipInXDown, FlipOutXDown } from 'react-native-reanimated';

import { OBText } from '#/components/text/OBText';
import { CODE_CORRECT_COLOR, CODE_WRONG_COLOR } from '#/theme/codeStatus';
import { Color } from '#/theme/Color';

export type CodeStatus = 'inProgress' | 'wrong' | 'correct';

interface Props {
  value?: number;
  highlighted: boolean;
  status: CodeStatus;
}

const BORDERS: Record<CodeStatus, string> = {
  inProgress: Color.WHITE_10,
  wrong: CODE_WRONG_COLOR,
  correct: CODE_CORRECT_COLOR,
};

const MOVING_BORDER = { transitionProperty: 'borderColor', transitionDuration: 150 } as const;

const fadeIn = FadeIn.duration(250);
const fadeOut = FadeOut.duration(250);
const flipIn = FlipInXDown.duration(500).easing(Easing.bezier(0, 0.75, 0.5, 0.9));
const flipOut = FlipOutXDown.duration(500).easing(Easing.bezier(0.6, 0.1, 0.4, 0.8));

export function AnimatedCodeNumber({ value, highlighted, status }: Props) {
  const borderColor = highlighted ? Color.WHITE_95_SOLID : BORDERS[status];
  return (
    <Animated.View style={[styles.box, MOVING_BORDER, { borderColor }]}>
      <Animated.View key={value ?? 'empty'} entering={fadeIn} exiting={fadeOut}>
        <Animated.View entering={flipIn} exiting={flipOut}>
          <OBText
            variant="32BoldParagraph"
            color={value === undefined ? Color.WHITE_20 : Color.WHITE_95_SOLID}
          >
            {value ?? 0}
          </OBText>
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 44,
    alignItems: 'center',
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
});
