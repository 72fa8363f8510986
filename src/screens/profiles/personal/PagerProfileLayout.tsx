import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { ProfileQuickMessagesSection } from '#/components/chats/quick-messages/ProfileQuickMessagesSection';
import { FootFade } from '#/components/navigation/FootFade';
import { OVERLAY_BORDER_RADIUS, PROFILE_COVER_IMAGE_HEIGHT } from '#/components/profiles/profileMeasures';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { useIsAdminRoleLevel, useIsPrivateProfile } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import type { PersonalProfilePage } from '#/transformers/profile/profilePage';
import { MIN_PAGE_HEIGHT, PagerWithHeader } from '../pager/PagerWithHeader';
import { ProfileCoverRefreshIndicator } from '../ProfileCoverRefreshIndicator';
import { ProfileScreenHeader } from '../ProfileScreenHeader';
import { PROFILE_TABS } from '../tabs';
import { useGuardedRefresh } from '../useGuardedRefresh';
import { CollectionTab } from './CollectionTab';
import { OverviewTab } from './OverviewTab';
import { PostsTab } from './PostsTab';
import { ProfilePagerHeader } from './ProfilePagerHeader';
import { RepliesTab } from './RepliesTab';

interface Props {
  data?: PersonalProfilePage;
  isLoading: boolean;
  onRefresh?(): unknown;
}

const NOTHING_OWNED = { data: [], total: 0 };

/** A listener's profile: four pages under one header. */
export function PagerProfileLayout({ data, isLoading, onRefresh }: Props) {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const { profileId } = useRouteProfileParams();
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const isAdmin = useIsAdminRoleLevel();
  const scrollY = useSharedValue(0);
  const refresh = useGuardedRefresh(onRefresh);
  const overlayEndPoint = PROFILE_COVER_IMAGE_HEIGHT - HEADER_HEIGHT - top - OVERLAY_BORDER_RADIUS;

  return (
    <View style={styles.screen}>
      <ProfileScreenHeader
        profileId={data?.id}
        handle={data?.handle}
        blockStatus={data?.blockStatus}
        coverImage={data?.picture}
        isPrivateProfile={isPrivateProfile}
        isAdmin={isAdmin}
        scrollY={scrollY}
        overlayShowEndPoint={overlayEndPoint}
      />
      <PagerWithHeader
        items={PROFILE_TABS(t)}
        isHeaderReady={!isLoading}
        scrollY={scrollY}
        onRefresh={refresh.onRefresh}
        minPageHeight={MIN_PAGE_HEIGHT}
        renderHeader={({ setMinimumHeight }) => (
          <ProfilePagerHeader
            data={data}
            isLoading={isLoading}
            isPrivateProfile={isPrivateProfile}
            setMinimumHeight={setMinimumHeight}
            scrollY={scrollY}
            fadeOutOffset={overlayEndPoint}
          />
        )}
      >
        {[
          (page) => (
            <OverviewTab
              {...page}
              profileId={profileId}
              quizResults={data?.quizResults}
              isLoadingProfile={isLoading}
              grid={data?.grid}
            />
          ),
          (page) => <PostsTab {...page} />,
          (page) => <RepliesTab {...page} profileId={profileId} />,
          (page) => (
            <CollectionTab
              {...page}
              ownedTracks={data?.ownedTracks ?? NOTHING_OWNED}
              ownedAlbums={data?.ownedAlbums ?? NOTHING_OWNED}
              isLoading={isLoading}
            />
          ),
        ]}
      </PagerWithHeader>
      <ProfileCoverRefreshIndicator scrollY={scrollY} isRefreshing={refresh.isRefreshing} />
      <FootFade />
      {!isPrivateProfile && data && <ProfileQuickMessagesSection profileId={data.id} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID } });
