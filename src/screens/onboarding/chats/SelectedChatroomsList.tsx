import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { IconFont } from '#/components/icons/IconFont';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useStripEnd } from '#/hooks/lists/useStripEnd';
import { useSingleTap } from '#/hooks/state/useSingleTap';
import { useFrame } from '#/platform/frame';
import { KEEPS_FOCUS } from '#/platform/keyboard';
import { transition, TransitionView } from '#/platform/transitions';
import { Color } from '#/theme/Color';
import type { PublicProfile } from '#/transformers/profile/types';

interface Props {
  /** The newest choice first. */
  data: PublicProfile[];
  listRef: RefObject<FlashListRef<PublicProfile> | null>;
  removeArtist(profile: PublicProfile): void;
}

const HEIGHT = 88;
const AVATAR = 54;
const SIDE = 16;
/** How far the cross reaches beyond its picture. */
const OVERHANG = 5;
const WIDEST = 78;
/** As many as are usually wanted stand side by side. */
const IN_SIGHT = 5;

/** The chosen artists. What lies below makes room for the first one, and moves up after the last. */
export function SelectedChatroomsList({ data, listRef, removeArtist }: Props) {
  const singleTap = useSingleTap();
  const keepEnd = useStripEnd(listRef);
  const { width } = useFrame();
  const step = Math.min(WIDEST, (width - 2 * SIDE - AVATAR - OVERHANG) / (IN_SIGHT - 1));
  return (
    <TransitionView style={[styles.room, { height: data.length > 0 ? HEIGHT : 0 }]}>
      <View style={styles.strip}>
        <FlashList
          horizontal
          ref={listRef}
          {...keepEnd}
          data={data}
          keyExtractor={({ id }) => String(id)}
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{ paddingHorizontal: SIDE - (step - AVATAR) / 2 }}
          renderItem={({ item }) => (
            <PressableOpacity
              {...KEEPS_FOCUS}
              haptic="selection"
              hitSlop={0}
              accessibilityLabel={`${item.name}, ✕`}
              onPress={() => singleTap(() => removeArtist(item))}
              style={[styles.item, { width: step }]}
            >
              <View>
                <Avatar
                  size={AVATAR}
                  imageAvatarProps={{ src: item.picture }}
                  letterAvatarProps={{ text: item.name, avatarColourMix: item.avatarColourMix }}
                />
                <View style={styles.cross}>
                  <IconFont name="xRounded" size={20} color={[Color.BLACK, Color.WHITE]} />
                </View>
              </View>
              <OBText variant="10BoldParagraph" align="center" numberOfLines={1}>
                {item.name}
              </OBText>
            </PressableOpacity>
          )}
        />
      </View>
    </TransitionView>
  );
}

const styles = StyleSheet.create({
  room: { ...transition(['height'], 200), alignSelf: 'stretch', overflow: 'hidden' },
  strip: { height: HEIGHT },
  item: { alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  cross: {
    position: 'absolute',
    top: -1,
    right: -OVERHANG,
    padding: 1,
    borderRadius: 11,
    backgroundColor: Color.BLACK_90_SOLID,
  },
});
