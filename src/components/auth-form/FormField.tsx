import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Color } from '#/theme/Color';
import { AnimatedTextError } from './AnimatedTextError';

/** Holds a field's message, so that nothing moves while the person types. */
export const GAP_BETWEEN_FIELDS = 36;

interface Props extends PropsWithChildren {
  /** What is wrong with the field, or what else there is to say about it. */
  error?: string;
  color?: string;
}

export const FormField = ({ error, color, children }: Props) => (
  <View>
    {children}
    <AnimatedTextError error={error} color={color} style={styles.message} />
  </View>
);

export const getBorder = (error?: string) => (error ? styles.wrong : undefined);

const styles = StyleSheet.create({
  message: { position: 'absolute', top: '100%', left: 0, right: 0, marginTop: 6 },
  wrong: { borderColor: Color.ERROR_RED },
});
