import { useImperativeHandle, useState, type Ref } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useInterval } from '#/hooks/animation/useInterval';
import type { TextVariant } from '#/theme/FontStyles';

export interface CountdownHandle {
  startCountdown(): void;
}

interface Props {
  ref: Ref<CountdownHandle>;
  initialSeconds: number;
  /** With the placeholder "{seconds}", as the text after it. */
  countDownText?: string;
  completedText?: string;
  onCountdownEnd?(): void;
  variant?: TextVariant;
  color?: string;
  style?: StyleProp<TextStyle>;
}

const SECOND = 1000;

export function CountdownText({
  ref,
  initialSeconds,
  countDownText = '',
  completedText = '',
  onCountdownEnd,
  style,
  ...textProps
}: Props) {
  const [seconds, setSeconds] = useState(initialSeconds);
  const { runInterval, resetInterval } = useInterval();

  const startCountdown = () => {
    // Timers stand still while the person looks for the code in their mail app, so the clock counts.
    const end = Date.now() + initialSeconds * SECOND;
    setSeconds(initialSeconds);
    runInterval(() => {
      const left = Math.max(0, Math.round((end - Date.now()) / SECOND));
      setSeconds(left);
      if (left > 0) return;
      resetInterval();
      onCountdownEnd?.();
    }, SECOND);
  };
  useImperativeHandle(ref, () => ({ startCountdown }));

  const text = seconds <= 0 && completedText ? completedText : countDownText;
  return (
    <OBText {...textProps} style={[{ fontVariant: ['tabular-nums'] }, style]}>
      {text.replace('{seconds}', String(seconds))}
    </OBText>
  );
}
