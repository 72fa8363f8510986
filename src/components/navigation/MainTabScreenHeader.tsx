import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { HEADER_HEIGHT } from '#/theme/layout';
import { HeaderBalanceIcon } from './HeaderBalanceIcon';
import { PrivateProfileIcon } from './PrivateProfileIcon';

interface Props {
  leftElement?: ReactNode;
  /** Stands before what every tab has at the right. */
  rightElement?: ReactNode;
}

/** The header of a main tab's first screen. */
export function MainTabScreenHeader({ leftElement, rightElement }: Props) {
  const { top } = useVerticalInsets();
  return (
    <View style={[styles.header, { marginTop: top }]}>
      <View style={styles.side}>
        {typeof leftElement === 'string' ? (
          <OBText role="heading" variant="24BoldTitle" numberOfLines={1}>
            {leftElement}
          </OBText>
        ) : (
          leftElement
        )}
      </View>
      <View style={styles.side}>
        {rightElement}
        <HeaderBalanceIcon />
        <PrivateProfileIcon />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
  },
  side: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
