import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Color } from '#/theme/Color';
import { SPACING_VERTICAL } from '#/theme/spacing';
import { AnimatedTextError } from './AnimatedTextError';

/**
 * Says what is wrong with its field in the gap before the next one, so that nothing moves while the person
 * types.
 */
export const FormField = ({ error, children }: PropsWithChildren<{ error?: string }>) => (
  <View>
    {children}
    <AnimatedTextError error={error} style={styles.message} />
  </View>
);

export const getBorder = (error?: string) => (error ? styles.wrong : undefined);

const styles = StyleSheet.create({
  message: { position: 'absolute', top: '100%', left: 0, right: 0, marginTop: SPACING_VERTICAL[4] },
  wrong: { borderColor: Color.ERROR_RED },
});
