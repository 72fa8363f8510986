import { StyleSheet } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { FootFade } from '#/components/navigation/FootFade';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { useFloatingButton } from '#/hooks/navigation/useFloatingRoom';
import { useActiveProfile } from '#/hooks/user/useUser';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { FLOATING_SHADOW } from '#/theme/shadows';

const REPLY_TO_POST_BUTTON_HEIGHT = 44;
const REPLY_TO_POST_BUTTON_BOTTOM_OFFSET = 8;

/** The room below the last reply, so that the button never covers it. */
export const useReplyButtonRoom = () =>
  useAdjustedBottomTabBarHeight() + REPLY_TO_POST_BUTTON_HEIGHT + 2 * REPLY_TO_POST_BUTTON_BOTTOM_OFFSET;

/** Ends the list behind the button, even when that floats over the mini player. */
export const RepliesFade = () => <FootFade raisedBy={useAdjustedBottomTabBarHeight()} />;

/** Floats over the replies and begins another one. Stands before them, for keyboards. */
export function ReplyToMusicFeedPostButton({ onPress }: { onPress(): void }) {
  const { t } = useLocalization();
  const profile = useActiveProfile();
  const bottom = useAdjustedBottomTabBarHeight() + REPLY_TO_POST_BUTTON_BOTTOM_OFFSET;
  useFloatingButton(REPLY_TO_POST_BUTTON_BOTTOM_OFFSET + REPLY_TO_POST_BUTTON_HEIGHT);
  if (!profile) return null;
  return (
    <Appearing style={[styles.place, { bottom }]}>
      <PressableOpacity haptic="selection" onPress={onPress} style={styles.pill}>
        <Avatar
          size={28}
          imageAvatarProps={{ src: profile.picture }}
          letterAvatarProps={{ text: profile.handle, avatarColourMix: profile.avatarColourMix }}
        />
        <OBText variant="15RegularParagraph">{t('musicFeedPost.addPostButtonLabel')}</OBText>
      </PressableOpacity>
    </Appearing>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 1, left: 12, right: 12 },
  pill: {
    height: REPLY_TO_POST_BUTTON_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderRadius: 24,
    // With a blurred background the replies would show through as they pass.
    backgroundColor: Color.WHITE_10_SOLID,
    ...FLOATING_SHADOW,
  },
});
