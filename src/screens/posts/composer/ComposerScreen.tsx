import { useRef, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import type { TranslationKey } from '#/localization/translator';
import { useFrame } from '#/platform/frame';
import { KeyboardAwareScrollView } from '#/platform/keyboard';
import { FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import { AnimatedMentionSuggestionDropdown } from '../mentions/AnimatedMentionSuggestionDropdown';
import type { MentionInput } from '../mentions/useMentionInput';
import { AddMusicFeedPostHeader } from './AddMusicFeedPostHeader';
import { MUSIC_FEED_POST_SUBMIT_BUTTON_HEIGHT } from './composerLimits';
import { useMusicFeedSubmitPostButtonTopPosition } from './useMusicFeedSubmitPostButtonTopPosition';

interface Submission extends ComponentProps<typeof MusicFeedSubmitPostButton> {
  /** Closes the form. When it rejects, that has already been told, and everything stays for another try. */
  onSubmit(): unknown;
}

interface Props {
  header: ComponentProps<typeof AddMusicFeedPostHeader>;
  submit: Submission;
  /** Offers friends to mention. */
  mentionInput?: MentionInput;
  children: ReactNode;
}

const BUTTON_ROOM = MUSIC_FEED_POST_SUBMIT_BUTTON_HEIGHT + 24;

/** What all forms of the feed share: the header, the form that scrolls, and the button that floats over it. */
export function ComposerScreen({ header, submit, mentionInput, children }: Props) {
  const { height } = useFrame();
  const { isBusy, run } = useBusy();
  const isSent = useRef(false);
  const send = async () => {
    // The button can still be pressed while the form slides out.
    if (isSent.current) return;
    await submit.onSubmit();
    isSent.current = true;
  };
  return (
    <View style={styles.screen}>
      <AddMusicFeedPostHeader {...header} />
      <KeyboardAwareScrollView
        bottomOffset={BUTTON_ROOM}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {children}
      </KeyboardAwareScrollView>
      <View pointerEvents="box-none" style={[styles.floating, { height }]}>
        {mentionInput && (
          <AnimatedMentionSuggestionDropdown
            query={mentionInput.mentionState.query}
            visible={mentionInput.mentionState.triggerIndex !== null}
            onSelect={mentionInput.onSelectMention}
            onDismiss={mentionInput.dismissSuggestions}
          />
        )}
        <MusicFeedSubmitPostButton
          {...submit}
          isSubmitting={submit.isSubmitting || isBusy}
          onSubmit={() => void run(send).catch(() => {})}
        />
      </View>
    </View>
  );
}

interface MusicFeedSubmitPostButtonProps {
  label: string;
  /** What has to be done before the post can be sent. */
  missing?: TranslationKey;
  isSubmitting?: boolean;
  onSubmit(): void;
}

/** Floats over the form, right above the keyboard. */
function MusicFeedSubmitPostButton({
  label,
  missing,
  isSubmitting = false,
  onSubmit,
}: MusicFeedSubmitPostButtonProps) {
  const { t } = useLocalization();
  const top = useMusicFeedSubmitPostButtonTopPosition();
  const rPlace = useAnimatedStyle(() => ({ transform: [{ translateY: top.get() }] }));
  return (
    <Animated.View style={[styles.place, rPlace]}>
      <ObluneActionButton
        label={label}
        haptic="impactMedium"
        missing={missing && t(missing)}
        isLoading={isSubmitting}
        colorVariant={isSubmitting ? 'disabled' : 'primary'}
        style={styles.button}
        onPress={onSubmit}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: FORM_SHEET_BACKGROUND_COLOR },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: BUTTON_ROOM + 100 },
  /** As high as the screen, since the floating button is positioned from its top. */
  floating: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  /** The button is see-through while it waits. */
  place: {
    position: 'absolute',
    top: 0,
    right: 16,
    borderRadius: MUSIC_FEED_POST_SUBMIT_BUTTON_HEIGHT,
    backgroundColor: FORM_SHEET_BACKGROUND_COLOR,
  },
  button: { height: MUSIC_FEED_POST_SUBMIT_BUTTON_HEIGHT },
});
