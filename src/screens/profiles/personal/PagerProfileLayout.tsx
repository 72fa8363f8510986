import { ProfileQuickMessagesSection } from '#/components/chats/quick-messages/ProfileQuickMessagesSection';
import { OVERLAY_BORDER_RADIUS, PROFILE_COVER_IMAGE_HEIGHT } from '#/components/profiles/profileMeasures';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import { HEADER_HEIGHT } from '#/theme/layout';
import type { PersonalProfilePage } from '#/transformers/profile/profilePage';
import { ProfileFrame } from '../ProfileFrame';
import { PROFILE_TABS } from '../tabs';
import { CollectionTab } from './CollectionTab';
import { OverviewTab } from './OverviewTab';
import { PostsTab } from './PostsTab';
import { ProfilePagerHeader } from './ProfilePagerHeader';
import { RepliesTab } from './RepliesTab';

interface Props {
  data?: PersonalProfilePage;
  onRefresh(): unknown;
}

/** A listener's profile: four pages under one header. */
export function PagerProfileLayout({ data, onRefresh }: Props) {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const { profileId } = useRouteProfileParams();
  const isPrivateProfile = useIsPrivateProfile(profileId);
  return (
    <ProfileFrame
      data={data}
      onRefresh={onRefresh}
      items={PROFILE_TABS(t)}
      fadeOutOffset={PROFILE_COVER_IMAGE_HEIGHT - HEADER_HEIGHT - top - OVERLAY_BORDER_RADIUS}
      renderHeader={(inputs) => <ProfilePagerHeader {...inputs} data={data} />}
      renderOverlay={(inputs) =>
        !isPrivateProfile && data && <ProfileQuickMessagesSection {...inputs} profileId={data.id} />
      }
    >
      {[
        (page) => <OverviewTab {...page} profileId={profileId} profile={data} />,
        (page) => <PostsTab {...page} />,
        (page) => <RepliesTab {...page} profileId={profileId} />,
        (page) => (
          <CollectionTab
            {...page}
            ownedTracks={data?.ownedTracks.data}
            ownedAlbums={data?.ownedAlbums.data}
          />
        ),
      ]}
    </ProfileFrame>
  );
}
