import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useScrollSettled } from '#/platform/scroll-settled';
import type { IndentedRowProps } from './types';

/**
 * A row that floats over something else and can be pulled over its indent. What lies under the indent stays
 * in reach: a scroll view takes every touch, so it covers that room only once it has been pulled there.
 */
export function IndentedRow({ indent, contentContainerStyle, children }: IndentedRowProps) {
  const [isPulled, setIsPulled] = useState(false);
  const settling = useScrollSettled(({ x }) => setIsPulled(x > 0));
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={isPulled ? null : { marginLeft: indent, overflow: 'visible' }}
      contentContainerStyle={[contentContainerStyle, isPulled && { paddingLeft: indent }]}
      {...settling}
    >
      {children}
    </ScrollView>
  );
}
