import { useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { AvatarWithStatus } from '#/components/avatars/AvatarWithStatus';
import { EdgeFade } from '#/components/effects/EdgeFade';
import { Icon } from '#/components/icons/Icon';
import { Loaded } from '#/components/placeholders/Loaded';
import { ObluneTextInput, type ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetPersonalStatusOptions } from '#/hooks/profiles/personalStatus';
import { useFrame } from '#/platform/frame';
import { transition, TransitionView } from '#/platform/transitions';
import { Color } from '#/theme/Color';
import { SHORT_SCREEN } from '#/theme/layout';
import type { PrivateProfile } from '#/transformers/profile/types';

const AVATAR_SIZE = 120;
const SMALL_AVATAR_SIZE = 80;
const ROW_HEIGHT = 57;
const ROW_GAP = 8;
const ABOVE_ROWS = 12;
const LONGEST_STATUS = 50;
const LOADING_ROWS = 10;
/** What the screens' floating button and its fade cover. */
const COVERED_BELOW = 124;

interface Props {
  profile: Pick<PrivateProfile, 'picture' | 'name' | 'avatarColourMix'>;
  statusOptions: readonly string[];
  /** An empty text when there is none. */
  selectedStatus: string;
  onSelectStatus(status: string, isCustom: boolean): void;
}

/** A status of one's own or one of those proposed, shown where others will see it. */
export function StatusList({ profile, statusOptions, selectedStatus, onSelectStatus }: Props) {
  const { t } = useLocalization();
  const { height } = useFrame();
  const listRef = useRef<ScrollView>(null);
  const list = useRef({ height: 0, offset: 0 });
  const inputRef = useRef<ObluneTextInputHandle>(null);
  const [isTyping, setIsTyping] = useState(false);

  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => inputRef.current?.blur());
    return () => subscription.remove();
  }, []);

  const write = () => {
    onSelectStatus('', true);
    listRef.current?.scrollTo({ y: 0 });
    inputRef.current?.clear();
    inputRef.current?.focus();
  };
  const choose = (option: string, place: number) => {
    inputRef.current?.clear();
    if (option === selectedStatus) return onSelectStatus('', false);
    onSelectStatus(option, false);
    // One's own status has the first row.
    const rowEnd = ABOVE_ROWS + (place + 2) * (ROW_HEIGHT + ROW_GAP) - ROW_GAP;
    const y = rowEnd + COVERED_BELOW - list.current.height;
    if (y > list.current.offset) listRef.current?.scrollTo({ y, animated: true });
  };

  return (
    <View style={styles.page}>
      <View style={styles.avatar}>
        <AvatarWithStatus
          isEditMode
          size={height < SHORT_SCREEN ? SMALL_AVATAR_SIZE : AVATAR_SIZE}
          statusLabel={selectedStatus || t('editStatus.placeholder')}
          imageAvatarProps={{ src: profile.picture }}
          letterAvatarProps={{ text: profile.name, avatarColourMix: profile.avatarColourMix }}
        />
      </View>
      <View style={styles.list}>
        <ScrollView
          ref={listRef}
          onLayout={({ nativeEvent }) => void (list.current.height = nativeEvent.layout.height)}
          onScroll={({ nativeEvent }) => void (list.current.offset = nativeEvent.contentOffset.y)}
          scrollEventThrottle={16}
          scrollEnabled={!isTyping}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <ObluneTextInput
            ref={inputRef}
            aria-label={t('editStatus.inputPlaceholder')}
            returnKeyType="done"
            caretHidden
            tabIndex={-1}
            maxLength={LONGEST_STATUS}
            onChangeText={(text) => onSelectStatus(text.trim(), true)}
            onFocus={() => setIsTyping(true)}
            onBlur={() => setIsTyping(false)}
            style={styles.hiddenInput}
          />
          <TransitionView
            aria-hidden={isTyping}
            pointerEvents={isTyping ? 'none' : 'auto'}
            style={[styles.rows, FADE, { opacity: isTyping ? 0 : 1 }]}
          >
            <PressableOpacity haptic="selection" onPress={write} style={[styles.row, styles.own]}>
              <OBText variant="14BoldParagraph">{t('editStatus.inputPlaceholder')}</OBText>
            </PressableOpacity>
            {statusOptions.length === 0 && <MissingOptions />}
            {statusOptions.map((option, place) => {
              const isSelected = option === selectedStatus;
              return (
                <PressableOpacity
                  key={option}
                  haptic="selection"
                  aria-pressed={isSelected}
                  onPress={() => choose(option, place)}
                  style={[styles.row, isSelected && styles.selected]}
                >
                  <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.text}>
                    {option}
                  </OBText>
                  {isSelected && <Icon name="tick" size={16} />}
                </PressableOpacity>
              );
            })}
          </TransitionView>
        </ScrollView>
        <EdgeFade edge="top" />
      </View>
    </View>
  );
}

/** One's own status can be written all the same. */
function MissingOptions() {
  const options = useGetPersonalStatusOptions();
  const waiting = (
    <WaitingRows row={<Skeleton height={ROW_HEIGHT} radius={16} />} count={LOADING_ROWS} gap={ROW_GAP} />
  );
  return <Loaded of={options} waiting={waiting} empty={null} size="section" />;
}

const FADE = transition(['opacity'], 200);

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'stretch' },
  avatar: { alignItems: 'center', paddingTop: 72, paddingBottom: 12 },
  list: { flex: 1 },
  content: { paddingHorizontal: 16, paddingTop: ABOVE_ROWS, paddingBottom: COVERED_BELOW },
  hiddenInput: { position: 'absolute', top: 0, width: 1, height: 1, opacity: 0 },
  rows: { gap: ROW_GAP },
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Color.TRANSPARENT,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  own: { borderColor: Color.WHITE_20, backgroundColor: Color.TRANSPARENT },
  selected: { backgroundColor: Color.WHITE_20 },
  text: { flex: 1 },
});
