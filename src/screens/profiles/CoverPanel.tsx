import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { OVERLAY_BORDER_RADIUS, PROFILE_COVER_IMAGE_HEIGHT } from '#/components/profiles/profileMeasures';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT, MainStyles } from '#/theme/layout';
import { ARTIST_HEADER_IMAGE_HEIGHT } from './artist/artistMeasures';
import { CoverShade } from './CoverShade';

interface Props {
  coverColor?: string;
  /** Artists have a larger picture, and no panel over it. */
  isArtist?: boolean;
  children: ReactNode;
}

/** The outline of a profile, for states without content. */
export function CoverPanel({ coverColor = Color.WHITE_10_SOLID, isArtist, children }: Props) {
  const { top } = useVerticalInsets();
  const height = isArtist ? ARTIST_HEADER_IMAGE_HEIGHT : PROFILE_COVER_IMAGE_HEIGHT;
  return (
    <View style={MainStyles.screen}>
      <View style={{ height, backgroundColor: coverColor }}>
        <CoverShade />
      </View>
      <View style={isArtist ? MainStyles.fill : styles.panel}>{children}</View>
      <View style={[styles.back, { top }]}>
        <BackButton />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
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
