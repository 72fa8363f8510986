import { StyleSheet, View } from 'react-native';

import { SectionHeader } from '#/components/header/SectionHeader';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import type { PublicProfile } from '#/transformers/profile/types';
import { ProfileChatChannelTags } from './ProfileChatChannelTags';

interface Props {
  /** The user's own. */
  profile: Pick<PublicProfile, 'id' | 'handle' | 'joinedArtistChatChannels'>;
}

const TAG_HEIGHT = 32;

/** The artists whose rooms the user has joined, which is what others' taste is compared with. */
export function ProfileFavoriteArtistsSection({ profile }: Props) {
  const { t } = useLocalization();
  const { id, handle, joinedArtistChatChannels: channels } = profile;
  if (channels.length === 0) return null;

  const openAll = () => openInTab('JoinedArtistChatChannels', { profileId: id, handle });
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <SectionHeader title={t('favoriteArtists.title')} onShowAllPress={openAll} style={styles.title} />
        <View style={styles.note}>
          <Icon name="infoCircle" size={12} color={Color.WHITE_50} />
          <OBText variant="10RegularParagraph" color={Color.WHITE_50}>
            {t('favoriteArtists.description')}
          </OBText>
        </View>
      </View>
      <ProfileChatChannelTags channels={channels} gap={6} height={TAG_HEIGHT}>
        <PressableOpacity
          accessibilityLabel={t('favoriteArtists.add')}
          hitSlop={6}
          onPress={openAll}
          style={styles.add}
        >
          <Icon name="plusRounded" size={18} />
        </PressableOpacity>
      </ProfileChatChannelTags>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 16,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  head: { gap: 4 },
  title: { marginBottom: 0 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  add: {
    width: 54,
    height: TAG_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
});
