import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { IconFont } from '#/components/icons/IconFont';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import type { PublicProfile } from '#/transformers/profile/types';

interface Props {
  /** The newest choice first. */
  data: PublicProfile[];
  listRef: Ref<FlashListRef<PublicProfile>>;
  removeArtist(profile: PublicProfile): void;
}

export function SelectedChatroomsList({ data, listRef, removeArtist }: Props) {
  if (data.length === 0) return null;
  return (
    <Appearing style={styles.strip}>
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
            onPress={() => removeArtist(item)}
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
    </Appearing>
  );
}

const styles = StyleSheet.create({
  strip: { alignSelf: 'stretch', height: 88 },
  content: { paddingHorizontal: 4 },
  item: { width: 78, alignItems: 'center', gap: 4 },
  cross: {
    position: 'absolute',
    top: -1,
    right: -5,
    padding: 1,
    borderRadius: 11,
    backgroundColor: Color.BLACK_90_SOLID,
  },
});
