import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { OVERLAY_BORDER_RADIUS, PROFILE_COVER_IMAGE_HEIGHT } from '#/components/profiles/profileMeasures';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import type { PersonalProfilePage } from '#/transformers/profile/profilePage';
import { ProfileUtils } from '#/transformers/profile/ProfileUtils';
import type { HeaderInputs } from '../ProfileFrame';
import { OVERLAY_SHOW_START_POINT } from '../ProfileScreenHeader';
import { ProfileHeader } from './ProfileHeader';
import { ProfileMusicScoreSection } from './ProfileMusicScoreSection';
import { ProfileParallaxCoverImage } from './ProfileParallaxCoverImage';

interface Props extends HeaderInputs {
  data?: PersonalProfilePage;
}

/** The cover with the person's panel over its lower edge. */
export function ProfilePagerHeader({
  data,
  isPrivateProfile,
  setMinimumHeight,
  scrollY,
  fadeOutOffset,
}: Props) {
  const { top } = useVerticalInsets();
  useEffect(() => setMinimumHeight(HEADER_HEIGHT + top), [setMinimumHeight, top]);

  return (
    <View style={styles.header}>
      <View style={styles.cover}>
        <ProfileParallaxCoverImage
          imageSource={data && ProfileUtils.calculatedCover(data).cover}
          scrollOffset={scrollY}
          fadeOutOffset={fadeOutOffset}
        />
      </View>
      <View style={styles.panel}>
        <ProfileHeader
          profile={data}
          isPrivateProfile={isPrivateProfile}
          statusMovement={{ scrollY, at: [OVERLAY_SHOW_START_POINT, fadeOutOffset / 2], opacity: [1, 0] }}
        />
      </View>
      {!isPrivateProfile && <ProfileMusicScoreSection profile={data} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: Color.BLACK_90_SOLID },
  cover: { height: PROFILE_COVER_IMAGE_HEIGHT },
  panel: {
    marginTop: -OVERLAY_BORDER_RADIUS,
    borderTopLeftRadius: OVERLAY_BORDER_RADIUS,
    borderTopRightRadius: OVERLAY_BORDER_RADIUS,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_90_SOLID,
  },
});
