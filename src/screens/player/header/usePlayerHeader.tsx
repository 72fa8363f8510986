import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming, type SharedValue } from 'react-native-reanimated';

import { Header } from '#/components/header/Header';
import { IconButton } from '#/components/icons/IconButton';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useTrackState } from '#/hooks/collectables/useTrackState';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { useActivePlayable } from '#/hooks/player/useAudioPlayerState';
import { useSteady } from '#/hooks/state/useSteady';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import { clamp } from '#/utils/clamp';
import { PlayerCloseButton } from './PlayerCloseButton';
import { PlayerHeaderTitleAtom, withState } from './playerHeaderTitle';
import { usePlayerMenuSheet } from './usePlayerMenuSheet';

interface Input {
  /** The sheet's position. */
  progress: SharedValue<number>;
}

/**
 * The header of the player's route. Its options are set once: each change would redraw the app's whole stack.
 */
export function usePlayerHeader({ progress }: Input) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const openMenu = useSteady(usePlayerMenuSheet().onMenuOpen);

  useEffect(() => {
    navigation.setOptions({
      headerShown: true,
      headerTransparent: true,
      header: (props: object) => <Header options={{}} {...props} />,
      headerLeft: () => <PlayerCloseButton onPress={goBack} />,
      headerTitle: () => <PlayerTitle progress={progress} />,
      headerRight: () => (
        <IconButton
          icon="dotdotdot"
          accessibilityLabel={t('labels.moreOptions')}
          size={HEADER_HEIGHT}
          onPress={openMenu}
        />
      ),
    });
  }, [navigation, goBack, openMenu, progress, t]);
}

/** A track's name appears as the sheet covers it; what stands nowhere else is always there. */
function PlayerTitle({ progress }: Input) {
  const state = useTrackState(useActivePlayable());
  const title = withState(useAtomValue(PlayerHeaderTitleAtom), state);
  const type = title?.type;
  const appearing = useAnimatedStyle(() => {
    if (type === 'inactive') return { opacity: 1 };
    return { opacity: type === 'grid' ? withTiming(1) : clamp(progress.get(), 0, 1) };
  });
  if (!title) return null;

  const isInactive = title.type === 'inactive';
  return (
    <Animated.View style={[styles.title, appearing]}>
      <PressableOpacity
        onPress={title.type === 'grid' ? () => navigateToProfile({ profileId: title.id }) : undefined}
      >
        <OBText
          role="heading"
          variant={isInactive ? '10BoldParagraph' : '14BoldParagraph'}
          color={isInactive ? Color.WHITE_50 : Color.WHITE_95_SOLID}
          numberOfLines={1}
        >
          {title.title}
        </OBText>
      </PressableOpacity>
    </Animated.View>
  );
}

// A long title ends between the buttons.
const styles = StyleSheet.create({ title: { maxWidth: '100%' } });
