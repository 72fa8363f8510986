import { View, type PressableProps } from 'react-native';

/** The default slop of every pressable is left out: it would cost one more element each for little gain. */
const USUAL_SLOP = 5;

/** Browsers know no `hitSlop`, so an invisible element reaches beyond the pressable. */
export function TouchArea({ hitSlop }: Pick<PressableProps, 'hitSlop'>) {
  if (!hitSlop || hitSlop === USUAL_SLOP) return null;
  const slop =
    typeof hitSlop === 'number'
      ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop }
      : { top: 0, bottom: 0, left: 0, right: 0, ...hitSlop };
  const { top, bottom, left, right } = slop;
  return (
    <View
      aria-hidden
      style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }}
    />
  );
}
