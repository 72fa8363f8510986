import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFrame } from '#/platform/frame';
import { SHORT_SCREEN } from '#/theme/layout';

/** Stays above a list of members; on short phones it lies down, to leave the list its room. */
export function MembersHead({ picture, children }: PropsWithChildren<{ picture: ReactNode }>) {
  const isShort = useFrame().height < SHORT_SCREEN;
  return (
    <View style={[styles.head, isShort && styles.lying]}>
      {picture}
      <View style={[styles.texts, isShort && styles.beside]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 12, paddingTop: 8, paddingBottom: 16, paddingHorizontal: 16 },
  lying: { flexDirection: 'row' },
  texts: { alignItems: 'center', gap: 12 },
  beside: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
});
