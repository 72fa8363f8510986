import { StyleSheet } from 'react-native';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { IconFont } from '#/components/icons/IconFont';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useNavigateToAddPost } from '#/hooks/feed/useNavigateToAddPost';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { useFloatingButton } from '#/hooks/navigation/useFloatingRoom';
import { Color } from '#/theme/Color';
import { FLOATING_SHADOW } from '#/theme/shadows';

const HEIGHT = 48;
const BOTTOM = 12;

/** The room that lists leave below their last row, so that the button never covers it. */
export const ADD_POST_BUTTON_HEIGHT_WITH_OFFSET = HEIGHT + BOTTOM;

/** Floats over the feed and begins a new post. Stands before it, or a keyboard would have to pass every post. */
export function AddPostButton() {
  const { t } = useLocalization();
  const addPost = useNavigateToAddPost();
  const bottom = useAdjustedBottomTabBarHeight() + BOTTOM;
  useFloatingButton(ADD_POST_BUTTON_HEIGHT_WITH_OFFSET);
  return (
    <PressableOpacity
      accessibilityLabel={t('labels.newPost')}
      haptic="impactHeavy"
      onPress={addPost}
      style={[styles.button, { bottom }]}
    >
      <ObluneBlurView intensity={80} style={styles.glass}>
        <IconFont name="plusRounded" size={36} color={Color.WHITE_95_SOLID} />
      </ObluneBlurView>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1,
    right: 8,
    width: 72,
    height: HEIGHT,
    borderRadius: 40,
    ...FLOATING_SHADOW,
  },
  glass: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    overflow: 'hidden',
    backgroundColor: 'rgba(70, 70, 74, 0.83)',
  },
});
