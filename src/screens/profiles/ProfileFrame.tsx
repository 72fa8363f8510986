import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';

import { FootFade } from '#/components/navigation/FootFade';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { useBusy } from '#/hooks/state/useBusy';
import { useIsAdminRoleLevel, useIsPrivateProfile } from '#/hooks/user/useUser';
import { MainStyles } from '#/theme/layout';
import type { ProfilePage } from '#/transformers/profile/profilePage';
import { PagerWithHeader } from './pager/PagerWithHeader';
import { NOBODY, usePageHand } from './pager/usePageHand';
import { ProfileCoverRefreshIndicator } from './ProfileCoverRefreshIndicator';
import { ProfileScreenHeader } from './ProfileScreenHeader';

type Pager = ComponentProps<typeof PagerWithHeader>;

export interface CoverInputs {
  scrollY: SharedValue<number>;
  /** How far the page has scrolled when the cover is gone and the bar solid. */
  fadeOutOffset: number;
}

export interface HeaderInputs extends CoverInputs {
  isPrivateProfile: boolean;
  /** What stays of the header once the page has scrolled it away. */
  setMinimumHeight(height: number): void;
}

interface OverlayInputs {
  scrollY: SharedValue<number>;
  /** Where the header with its tabs ends while the page is at its top. */
  headerHeight: number;
}

interface Props extends Pick<Pager, 'items' | 'children'> {
  data?: ProfilePage;
  onRefresh(): unknown;
  fadeOutOffset: number;
  renderHeader(inputs: HeaderInputs): ReactNode;
  /** Lies behind the header. */
  renderCover?(inputs: CoverInputs): ReactNode;
  /** Lies over the pages. */
  renderOverlay?(inputs: OverlayInputs): ReactNode;
}

/** The frame of every profile, a listener's as well as an artist's. */
export function ProfileFrame({
  data,
  onRefresh,
  fadeOutOffset,
  renderHeader,
  renderCover,
  renderOverlay,
  ...pager
}: Props) {
  const { profileId, handle } = useRouteProfileParams();
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const isAdmin = useIsAdminRoleLevel();
  const scrollY = useSharedValue(0);
  const inputs = { scrollY, fadeOutOffset };
  const { isBusy: isRefreshing, run } = useBusy();
  const steer = useSharedValue(NOBODY);
  const hand = usePageHand({ scrollY, steer, onRefresh: () => void run(async () => onRefresh()) });
  return (
    <View style={MainStyles.screen}>
      {renderCover?.(inputs)}
      <ProfileScreenHeader
        profileId={data?.id}
        handle={data?.handle ?? handle}
        blockStatus={data?.blockStatus}
        coverImage={data?.picture}
        isPrivateProfile={isPrivateProfile}
        isAdmin={isAdmin}
        hand={hand}
        scrollY={scrollY}
        overlayShowEndPoint={fadeOutOffset}
      />
      <PagerWithHeader
        {...pager}
        scrollY={scrollY}
        steer={steer}
        hand={hand}
        renderHeader={({ setMinimumHeight }) =>
          renderHeader({ ...inputs, isPrivateProfile, setMinimumHeight })
        }
        renderOverlay={({ headerHeight }) => (
          <>
            <FootFade />
            {renderOverlay?.({ scrollY, headerHeight })}
          </>
        )}
      />
      <ProfileCoverRefreshIndicator scrollY={scrollY} isRefreshing={isRefreshing} />
    </View>
  );
}
