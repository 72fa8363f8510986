import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { openTrackShare } from '#/components/collectables/openTrackShare';
import { IconButton } from '#/components/icons/IconButton';
import { Loaded } from '#/components/placeholders/Loaded';
import { PlayerInfoLoading } from '#/components/player/PlayerInfoLoading';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { FollowButton } from '#/components/profiles/FollowButton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useIsDebouncingFocusedPlayableItem } from '#/hooks/player/useAudioPlayerState';
import { navigateToProfile } from '#/navigation/navigateTo';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import { PlayerCollectors } from '../collectors/PlayerCollectors';
import { useMainPlayer } from '../MainPlayerProvider';
import { useIsLow } from '../useIsLow';
import { DescriptionInfo } from './DescriptionInfo';
import { FadingSection } from './FadingSection';

const ARTIST_SHARE = 0.45;

/**
 * Everything visible while the sheet rests: who made the track, what they say about it, and who collected it.
 */
export function PlayerBottomSheetHeader() {
  const { t } = useLocalization();
  const { width } = useFrame();
  const isLow = useIsLow();
  const isSkipping = useIsDebouncingFocusedPlayableItem();
  const {
    debouncedFocusedPlayableItem: track,
    collaboration,
    mainCollaborator: artist,
    isLoading: isPageLoading,
    page,
  } = useMainPlayer();
  const isLoading = isPageLoading || isSkipping;
  const isDeserted = !isLoading && collaboration?.collaborators.length === 0;

  const description = !!track?.description && (
    <DescriptionInfo key={track.description} description={track.description} isLoading={isLoading} />
  );
  const waiting = (
    <>
      {description}
      <PlayerInfoLoading />
    </>
  );

  const details = (
    <View style={styles.details}>
      {isDeserted && (
        <OBText variant="12BoldParagraph" color={Color.WHITE_80}>
          {t('player.collaboratorsEmpty')}
        </OBText>
      )}
      {isSkipping ? (
        waiting
      ) : track ? (
        // While the sheet rests, a failure has no room for the description beside it.
        <Loaded key={track.itemReleaseId} of={page} size="section" waiting={waiting} empty={null}>
          {({ supporters: { first, top } }) => (
            <>
              {description}
              {first || top ? (
                <PlayerCollectors
                  itemReleaseId={track.itemReleaseId}
                  firstCollector={first}
                  biggestCollector={top}
                />
              ) : (
                <PlayerCollaboratorInfo />
              )}
            </>
          )}
        </Loaded>
      ) : (
        <PlayerCollaboratorInfo />
      )}
    </View>
  );

  return (
    <View collapsable={false} style={[styles.header, isDeserted && styles.faint]}>
      <View style={styles.row}>
        <PressableOpacity
          onPress={() => artist && navigateToProfile({ profileId: artist.profileId, isArtist: true })}
          style={styles.artist}
        >
          <Avatar
            size={36}
            loading={isLoading}
            imageAvatarProps={{ src: artist?.picture }}
            letterAvatarProps={{
              text: artist?.name ?? track?.artistName,
              fontSize: 24,
              avatarColourMix: artist?.avatarColourMix ?? 1,
            }}
          />
          <OBText
            variant="14BoldParagraph"
            numberOfLines={1}
            style={{ flexShrink: 1, maxWidth: width * ARTIST_SHARE }}
          >
            {track?.artistName}
          </OBText>
        </PressableOpacity>
        {/* Everything appears together, and nothing for a track that is only flicked past. */}
        {artist && !isLoading && (
          <FollowButton
            key={artist.profileId}
            sizeVariant="small"
            colorVariant="secondary"
            followeeId={artist.profileId}
            followeeHandle={artist.handle}
            followInfo={{ referrer_profile_id: 'none', follow_source: 'player' }}
          />
        )}
        <View style={styles.space} />
        <IconButton
          icon="sendMessage"
          accessibilityLabel={t('common.share')}
          size={24}
          onPress={() => track && openTrackShare(track, 'player-header')}
        />
      </View>
      {/* A low screen has no room for more than the artist while the sheet rests. */}
      {isLow ? <FadingSection>{details}</FadingSection> : details}
    </View>
  );
}

/** Tells artists what sharing can do for a track that nobody has collected. */
function PlayerCollaboratorInfo() {
  const { t } = useLocalization();
  return (
    <View style={styles.box}>
      <OBText variant="12BoldParagraph" align="center">
        {t('supporters.preview.ownerShare')}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 16 },
  details: { gap: 16 },
  faint: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  artist: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  space: { flex: 1 },
  box: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8, backgroundColor: Color.WHITE_10 },
});
