import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { FootFade } from '#/components/navigation/FootFade';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { useBusy } from '#/hooks/state/useBusy';
import { useIsAdminRoleLevel, useIsPrivateProfile } from '#/hooks/user/useUser';
import { MainStyles } from '#/theme/layout';
import type { ProfilePage } from '#/transformers/profile/profilePage';
import { MIN_PAGE_HEIGHT, PagerWithHeader } from './pager/PagerWithHeader';
import { ProfileCoverRefreshIndicator } from './ProfileCoverRefreshIndicator';
import { ProfileScreenHeader } from './ProfileScreenHeader';

type Pager = ComponentProps<typeof PagerWithHeader>;

interface Props extends Pick<Pager, 'items' | 'scrollY' | 'renderHeader' | 'children'> {
  data?: ProfilePage;
  onRefresh?(): unknown;
  /** How far the page has scrolled when the cover is gone and the bar solid. */
  fadeOutOffset: number;
  cover?: ReactNode;
  /** Lies over the pages. */
  overlay?: ReactNode;
}

/** The frame of every profile, a listener's as well as an artist's. */
export function ProfileFrame({ data, onRefresh, fadeOutOffset, cover, overlay, ...pager }: Props) {
  const { profileId, handle } = useRouteProfileParams();
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const isAdmin = useIsAdminRoleLevel();
  const { isBusy: isRefreshing, run } = useBusy();
  return (
    <View style={MainStyles.screen}>
      {cover}
      <ProfileScreenHeader
        profileId={data?.id}
        handle={data?.handle ?? handle}
        blockStatus={data?.blockStatus}
        coverImage={data?.picture}
        isPrivateProfile={isPrivateProfile}
        isAdmin={isAdmin}
        scrollY={pager.scrollY}
        overlayShowEndPoint={fadeOutOffset}
      />
      <PagerWithHeader
        {...pager}
        onRefresh={() => void run(async () => onRefresh?.())}
        minPageHeight={MIN_PAGE_HEIGHT}
      />
      <ProfileCoverRefreshIndicator scrollY={pager.scrollY} isRefreshing={isRefreshing} />
      <FootFade />
      {overlay}
    </View>
  );
}
