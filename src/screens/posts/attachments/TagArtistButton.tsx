import { StyleSheet } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import type { TaggableArtist } from '#/transformers/feed/types';

interface Props {
  taggedArtist: TaggableArtist | null;
  onPress(): void;
}

export function TagArtistButton({ taggedArtist, onPress }: Props) {
  const { t } = useLocalization();
  return (
    <PressableOpacity haptic="selection" onPress={onPress} style={styles.pill}>
      {taggedArtist && (
        <Avatar
          size={20}
          imageAvatarProps={{ src: taggedArtist.picture }}
          letterAvatarProps={{ text: taggedArtist.name, avatarColourMix: taggedArtist.avatarColourMix }}
        />
      )}
      <OBText
        variant="13BoldParagraph"
        color={taggedArtist ? Color.WHITE_95_SOLID : Color.WHITE_50}
        numberOfLines={1}
        style={styles.name}
      >
        {taggedArtist?.name ?? t('addMusicFeedPostStack.createPostForm.selectArtist')}
      </OBText>
      <Icon name="select" size={16} color={Color.WHITE_50} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 18,
    backgroundColor: Color.WHITE_10,
  },
  name: { flexShrink: 1 },
});
