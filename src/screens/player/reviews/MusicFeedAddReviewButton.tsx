import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { navigateToCreateMusicFeedReview } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';

export const MUSIC_FEED_ADD_REVIEW_BUTTON_HEIGHT = 44;

type Props = Parameters<typeof navigateToCreateMusicFeedReview>[0];

/** Looks like a field; leads to the form where the track is already chosen. */
export function MusicFeedAddReviewButton(track: Props) {
  const { t } = useLocalization();
  const profile = useActiveProfile();
  if (!profile) return null;
  return (
    <PressableOpacity haptic="selection" onPress={() => navigateToCreateMusicFeedReview(track)}>
      <View style={styles.pill}>
        <Avatar
          size={28}
          imageAvatarProps={{ src: profile.picture }}
          letterAvatarProps={{ text: profile.handle, avatarColourMix: profile.avatarColourMix }}
        />
        <OBText>{t('player.sections.reviews.addReviewButtonLabel')}</OBText>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: MUSIC_FEED_ADD_REVIEW_BUTTON_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderRadius: 24,
    // Posts pass below it.
    backgroundColor: Color.WHITE_20_SOLID,
  },
});
