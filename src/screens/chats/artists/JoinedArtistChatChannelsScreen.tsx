import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { JoinedArtistsPaginatedList } from './JoinedArtistsPaginatedList';
import { JoinedArtistsReorderableList } from './JoinedArtistsReorderableList';

export type JoinedArtistsProps = ScreenProps<'JoinedArtistChatChannels'>;

/** The artists whose rooms a profile has joined; one's own can be put in order. */
export function JoinedArtistChatChannelsScreen(props: JoinedArtistsProps) {
  const { profileId } = props.route.params;
  useOwnerTitle(profileId);
  const List = useIsPrivateProfile(profileId) ? JoinedArtistsReorderableList : JoinedArtistsPaginatedList;
  return <List {...props} />;
}
