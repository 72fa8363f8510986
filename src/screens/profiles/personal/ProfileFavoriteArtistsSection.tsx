import { useAtom } from 'jotai';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { SectionHeader } from '#/components/header/SectionHeader';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { atomWithStorage } from '#/core/storage/atomWithStorage';
import { ScreenHeight } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import type { PublicProfile } from '#/transformers/profile/types';
import { ProfileChatChannelTags } from './ProfileChatChannelTags';

interface Props {
  /** The user's own; missing while it loads. */
  profile?: Pick<PublicProfile, 'id' | 'handle' | 'joinedArtistChatChannels'>;
}

const TAG_HEIGHT = 32;
/** As wide as tags are, on two lines. */
const WAITING_TAGS = [96, 108, 132, 54];

/** What the profile last said, for the time until it has loaded. */
const HadFavoriteArtistsAtom = atomWithStorage<boolean | null>('HadFavoriteArtists', null);

/** The artists whose rooms the user has joined, which is what others' taste is compared with. */
export function ProfileFavoriteArtistsSection({ profile }: Props) {
  const { t } = useLocalization();
  const [hadArtists, setHadArtists] = useAtom(HadFavoriteArtistsAtom);
  const hasArtists = profile ? profile.joinedArtistChatChannels.length > 0 : hadArtists;
  useEffect(() => {
    if (hasArtists !== null) setHadArtists(hasArtists);
  }, [hasArtists, setHadArtists]);
  // What follows waits below the screen until its place is known.
  if (hasArtists === null) return <View style={styles.unknown} />;
  if (!hasArtists) return null;

  const openAll =
    profile &&
    (() => openInTab('JoinedArtistChatChannels', { profileId: profile.id, handle: profile.handle }));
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
      {profile ? (
        <ProfileChatChannelTags channels={profile.joinedArtistChatChannels} gap={6} height={TAG_HEIGHT}>
          <PressableOpacity
            accessibilityLabel={t('favoriteArtists.add')}
            hitSlop={6}
            onPress={openAll}
            style={styles.add}
          >
            <Icon name="plusRounded" size={18} />
          </PressableOpacity>
        </ProfileChatChannelTags>
      ) : (
        <View style={styles.waiting}>
          {WAITING_TAGS.map((width) => (
            <Skeleton key={width} width={width} height={TAG_HEIGHT} radius={12} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  unknown: { height: ScreenHeight },
  card: {
    gap: 16,
    marginVertical: 20,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  head: { gap: 4 },
  title: { marginBottom: 0 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  waiting: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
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
