import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { IconFont } from '#/components/icons/IconFont';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useSingleTap } from '#/hooks/state/useSingleTap';
import { transition, TransitionView } from '#/platform/transitions';
import { Color } from '#/theme/Color';
import type { PublicProfile } from '#/transformers/profile/types';

interface Props {
  /** The newest choice first. */
  data: PublicProfile[];
  listRef: Ref<FlashListRef<PublicProfile>>;
  removeArtist(profile: PublicProfile): void;
}

const HEIGHT = 88;

/** The chosen artists. What lies below makes room for the first one, and moves up after the last. */
export function SelectedChatroomsList({ data, listRef, removeArtist }: Props) {
  const singleTap = useSingleTap();
  return (
    <TransitionView style={[styles.room, { height: data.length > 0 ? HEIGHT : 0 }]}>
      <View style={styles.strip}>
        <FlashList
          horizontal
          ref={listRef}
          data={data}
          keyExtractor={({ id }) => String(id)}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.content}
          renderItem={({ item }) => (
            <PressableOpacity
              haptic="selection"
              hitSlop={0}
              accessibilityLabel={`${item.name}, ✕`}
              onPress={() => singleTap(() => removeArtist(item))}
              style={styles.item}
            >
              <View>
                <Avatar
                  size={54}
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
  content: { paddingHorizontal: 4 },
  item: { width: 78, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  cross: {
    position: 'absolute',
    top: -1,
    right: -5,
    padding: 1,
    borderRadius: 11,
    backgroundColor: Color.BLACK_90_SOLID,
  },
});
