import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';

interface Props {
  left?: ReactNode;
  title?: ReactNode;
  subtitle?: ReactNode;
  right?: ReactNode;
  isTransparent?: boolean;
  showBottomBorder?: boolean;
}

const LEAST_SIDE = 51;

/** What all headers share: something at each side, and the title in the middle of the screen. */
export function HeaderFrame({ left, title, subtitle, right, isTransparent, showBottomBorder }: Props) {
  const { top } = useVerticalInsets();
  // A long title ends where this begins.
  const [rightWidth, setRightWidth] = useState(0);
  return (
    <View
      style={[
        { paddingTop: top, backgroundColor: isTransparent ? Color.TRANSPARENT : Color.BLACK_90_SOLID },
        showBottomBorder && styles.border,
      ]}
    >
      <View style={styles.row}>
        <View style={styles.side}>{left}</View>
        <View style={styles.middle}>
          {title && typeof title === 'string' ? (
            <OBText role="heading" variant="16BoldTitle" numberOfLines={1}>
              {title}
            </OBText>
          ) : (
            title || null
          )}
          {subtitle}
        </View>
        <View style={[styles.side, styles.right, { minWidth: Math.max(LEAST_SIDE, rightWidth) }]}>
          <View
            onLayout={({ nativeEvent }) => setRightWidth(nativeEvent.layout.width)}
            style={styles.elements}
          >
            {right}
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  side: { minWidth: LEAST_SIDE, flexGrow: 1, flexBasis: 0, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  elements: { flexDirection: 'row', alignItems: 'center' },
  middle: { flexShrink: 1, maxWidth: '70%', alignItems: 'center', marginHorizontal: 8 },
  border: { borderBottomWidth: 1, borderBottomColor: Color.WHITE_10 },
});
