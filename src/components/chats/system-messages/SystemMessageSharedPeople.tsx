import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { TagBase } from '#/components/tags/TagBase';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import type { SystemMessageOf } from '#/transformers/chat-channel/chatMessageData';
import { SharedCard } from './SharedCard';

interface PictureProps {
  image: string | null;
  name: string;
  avatarColourMix: number;
}

const PersonPicture = ({ image, name, avatarColourMix }: PictureProps) => (
  <Avatar
    size={60}
    imageAvatarProps={{ src: image }}
    letterAvatarProps={{ text: name, fontSize: 28, avatarColourMix }}
  />
);

export function SystemMessageSharedArtist(props: SystemMessageOf<'SharedArtist'>) {
  const { t } = useLocalization();
  const { name, handle, profileId } = props;
  return (
    <SharedCard
      {...props}
      label={name}
      onPress={() => navigateToProfile({ isArtist: true, handle, profileId })}
    >
      <PersonPicture {...props} />
      <View style={styles.texts}>
        <OBText variant="14BoldParagraph" numberOfLines={1}>
          {name}
        </OBText>
        <OBText variant="12RegularParagraph">{t('channel.systemMessages.sharedArtist.profession')}</OBText>
      </View>
    </SharedCard>
  );
}

export function SystemMessageSharedProfile(props: SystemMessageOf<'SharedProfile'>) {
  const { name, handle, profileId, age, city, tags } = props;
  const shownTags = tags.filter((tag) => tag.name && tag.emoji);
  return (
    <SharedCard
      {...props}
      label={name}
      onPress={() => navigateToProfile({ isArtist: false, handle, profileId })}
    >
      <PersonPicture {...props} />
      <View style={styles.texts}>
        <OBText variant="14BoldParagraph" numberOfLines={1}>
          {name}
        </OBText>
        {!!age && !!city && (
          <OBText variant="12RegularParagraph" numberOfLines={1}>{`${age}, ${city}`}</OBText>
        )}
        {shownTags.length > 0 && (
          <View style={styles.tags}>
            {shownTags.map((tag) => (
              <TagBase
                key={tag.name}
                isSmall
                label={tag.name!}
                icon={tag.emoji}
                containerStyle={styles.tag}
                textStyle={styles.tagText}
              />
            ))}
          </View>
        )}
      </View>
    </SharedCard>
  );
}

const styles = StyleSheet.create({
  texts: { flexShrink: 1, gap: 2, paddingRight: 4 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 6 },
  tag: { backgroundColor: Color.P1_A },
  tagText: { color: Color.P1_B },
});
