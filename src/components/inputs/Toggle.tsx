import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { TouchArea } from '#/components/pressables/TouchArea';
import { useReducedMotion } from '#/platform/reduced-motion';
import { Color } from '#/theme/Color';

interface ToggleProps {
  enabled: boolean;
  /** Gets the proposed value; the switch keeps showing `enabled`. */
  onToggle(enabled: boolean): void;
  disabled?: boolean;
  'aria-label'?: string;
}

const MOVE_MS = 150;
const HIT_SLOP = 8;

export function Toggle({ enabled, onToggle, disabled, 'aria-label': label }: ToggleProps) {
  const transitionDuration = useReducedMotion() ? 0 : MOVE_MS;
  return (
    <Pressable
      role="switch"
      aria-label={label}
      aria-checked={enabled}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={HIT_SLOP}
      onPress={() => onToggle(!enabled)}
      style={disabled && styles.disabled}
    >
      <TouchArea hitSlop={HIT_SLOP} />
      <Animated.View
        style={[
          styles.track,
          {
            backgroundColor: enabled ? Color.GREEN : Color.WHITE_20,
            transitionProperty: 'backgroundColor',
            transitionDuration,
          },
        ]}
      >
        <Animated.View
          style={[
            styles.knob,
            {
              transform: [{ translateX: enabled ? 20 : 0 }],
              transitionProperty: 'transform',
              transitionDuration,
            },
          ]}
        />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { width: 48, height: 28, padding: 2, borderRadius: 14 },
  knob: { width: 24, height: 24, borderRadius: 12, backgroundColor: Color.WHITE },
  disabled: { opacity: 0.5 },
});
