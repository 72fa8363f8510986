import { useIsPrivateProfile } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { JoinedArtistsPaginatedList } from './JoinedArtistsPaginatedList';
import { JoinedArtistsReorderableList } from './JoinedArtistsReorderableList';

export type JoinedArtistsProps = ScreenProps<'JoinedArtistChatChannels'>;

/** The artists whose rooms a profile has joined; one's own can be put in order. */
export const JoinedArtistChatChannelsScreen = (props: JoinedArtistsProps) =>
  useIsPrivateProfile(props.route.params.profileId) ? (
    <JoinedArtistsReorderableList {...props} />
  ) : (
    <JoinedArtistsPaginatedList {...props} />
  );
