import { useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { useStripEnd } from '#/hooks/lists/useStripEnd';

interface Props extends Omit<ScrollViewProps, 'onScroll' | 'onContentSizeChange'> {
  /** Goes to its end when it becomes longer. */
  showsAdded?: boolean;
}

/** A horizontal strip whose items can be removed. */
export function Strip({ showsAdded, ...props }: Props) {
  const strip = useRef<ScrollView>(null);
  const keepEnd = useStripEnd(strip, showsAdded);
  return (
    <ScrollView
      ref={strip}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      {...props}
      {...keepEnd}
    />
  );
}
