import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { TagBase } from '#/components/tags/TagBase';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import type { SystemMessageOf } from '#/transformers/chat-channel/chatMessageData';
import { SharedCard } from './SharedCard';

interface PersonProps {
  data: SystemMessageOf<'SharedArtist' | 'SharedProfile'>;
  isArtist: boolean;
}

/** What is known of them stands below their name. */
function SharedPerson({ data, isArtist, children }: PropsWithChildren<PersonProps>) {
  const { name, handle, profileId, image, avatarColourMix } = data;
  return (
    <SharedCard {...data} label={name} onPress={() => navigateToProfile({ isArtist, handle, profileId })}>
      <Avatar
        size={60}
        imageAvatarProps={{ src: image }}
        letterAvatarProps={{ text: name, fontSize: 28, avatarColourMix }}
      />
      <View style={styles.texts}>
        <OBText variant="14BoldParagraph" numberOfLines={1}>
          {name}
        </OBText>
        {children}
      </View>
    </SharedCard>
  );
}

export function SystemMessageSharedArtist(data: SystemMessageOf<'SharedArtist'>) {
  const { t } = useLocalization();
  return (
    <SharedPerson isArtist data={data}>
      <OBText variant="12RegularParagraph">{t('channel.systemMessages.sharedArtist.profession')}</OBText>
    </SharedPerson>
  );
}

export function SystemMessageSharedProfile(data: SystemMessageOf<'SharedProfile'>) {
  const { age, city, tags } = data;
  const shownTags = tags.filter((tag) => tag.name && tag.emoji);
  return (
    <SharedPerson isArtist={false} data={data}>
      {!!age && !!city && <OBText variant="12RegularParagraph" numberOfLines={1}>{`${age}, ${city}`}</OBText>}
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
    </SharedPerson>
  );
}

const styles = StyleSheet.create({
  texts: { flexShrink: 1, gap: 2, paddingRight: 4 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 6 },
  tag: { backgroundColor: Color.P1_A },
  tagText: { color: Color.P1_B },
});
