import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { OVERLAY_BORDER_RADIUS, PROFILE_COVER_IMAGE_HEIGHT } from '#/components/profiles/profileMeasures';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT, MainStyles } from '#/theme/layout';
import { CoverShade } from './CoverShade';

interface Props {
  coverColor?: string;
  children: ReactNode;
}

/** The outline of a personal profile, for states without content. */
export function CoverPanel({ coverColor = Color.WHITE_10_SOLID, children }: Props) {
  const { top } = useVerticalInsets();
  return (
    <View style={MainStyles.screen}>
      <View style={[styles.cover, { backgroundColor: coverColor }]}>
        <CoverShade />
      </View>
      <View style={styles.panel}>{children}</View>
      <View style={[styles.back, { top }]}>
        <BackButton />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { height: PROFILE_COVER_IMAGE_HEIGHT },
  panel: {
    flex: 1,
    marginTop: -OVERLAY_BORDER_RADIUS,
    paddingVertical: 20,
    borderTopLeftRadius: OVERLAY_BORDER_RADIUS,
    borderTopRightRadius: OVERLAY_BORDER_RADIUS,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_90_SOLID,
  },
  back: { position: 'absolute', left: 0, height: HEADER_HEIGHT, justifyContent: 'center' },
});
