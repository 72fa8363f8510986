/*
 * Shows the button family side by side: plain, coloured, busy, disabled, small and large, followed
 * by chips. All the pressable ones share one handler that raises a counter at the top, so a press
 * that got through can be seen as a higher number. The busy and disabled buttons get the same
 * handler, which makes it visible whether they hold a press back. The row of colours follows the
 * colour table by itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BUTTON_COLORS, type ButtonColorVariant } from '#/components/buttons/buttonColors';
import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { ObluneSquareButton } from '#/components/buttons/ObluneSquareButton';
import { ObluneTabButton } from '#/components/buttons/ObluneTabButton';
import { PillButton } from '#/components/buttons/PillButton';
import { PressableChip } from '#/components/pressables/PressableChip';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

/**
 * Read from the table's keys, so a colour added there turns up here without a change. Object.keys
 * returns plain strings, hence the cast.
 */
const variants = Object.keys(BUTTON_COLORS) as ButtonColorVariant[];

/**
 * Keeps only the counter; a press sets it, the section renders again and the text on top shows the
 * new number.
 */
export function Buttons() {
  // Starts at 0 whenever the section is mounted, so a count belongs to one visit.
  const [count, setCount] = useState(0);
  // Adds to the count of the render it was made in, and each render hands the buttons a new
  // handler. From 4, a press sets 5, and the next render's handler would set 6.
  const press = () => setCount(count + 1);
  return (
    <View style={{ gap: 12 }}>
      <OBText color={Color.WHITE_50}>Pressed {count} times</OBText>
      <ObluneActionButton label="Continue" onPress={press} />
      <ObluneActionButton label="Add Friend" colorVariant="blue" leadingIcon="addFriend" onPress={press} />
      <ObluneActionButton label="Saving" isLoading onPress={press} />
      <ObluneActionButton label="Not yet" disabled onPress={press} />
      <View style={styles.row}>
        {variants.map((variant) => (
          <ObluneMonoButton
            key={variant}
            label={variant}
            colorVariant={variant}
            disabled={variant === 'disabled'}
            onPress={press}
          />
        ))}
      </View>
      <View style={styles.row}>
        <ObluneMonoButton label="Small" size="small" onPress={press} />
        <ObluneMonoButton label="Medium" onPress={press} />
        <ObluneMonoButton label="Large" size="large" onPress={press} />
        <ObluneMonoButton label="Busy" isLoading onPress={press} />
      </View>
      <View style={styles.row}>
        <ObluneSquareButton label="Square" onPress={press} />
        <ObluneSquareButton label="Square" colorVariant="secondary" onPress={press} />
        <ObluneTabButton label="Tab" onPress={press} />
        <ObluneTabButton label="Tab" size="large" colorVariant="secondary" onPress={press} />
      </View>
      <View style={styles.row}>
        <PillButton label="Claim" onPress={press} />
        <ObluneActivityIndicator size="small" />
        <ObluneActivityIndicator />
      </View>
      <View style={styles.row}>
        <PressableChip title="All" active onPress={press} />
        <PressableChip title="Albums" onPress={press} />
        <PressableChip title="Medium" size="medium" showNotification onPress={press} />
        <PressableChip title="Large" size="large" onPress={press} />
      </View>
    </View>
  );
}

/**
 * Wrapping lets a row hold as many variants as the colour table has, whatever the width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
