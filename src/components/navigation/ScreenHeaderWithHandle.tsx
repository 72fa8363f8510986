import type { ComponentProps, ReactNode } from 'react';

import { ScreenHeader } from '#/components/header/ScreenHeader';
import { laterPart } from '#/platform/loading/laterPart';
import { formatHandle } from '#/transformers/formatting/names';

/** Loaded later: headers are part of the start, where nobody follows anybody. */
const FollowButton = laterPart(() => import('#/components/profiles/FollowButton'));

interface Props extends ComponentProps<typeof ScreenHeader> {
  route: { params?: object };
  options: ComponentProps<typeof ScreenHeader>['options'] & { headerRight?(props: object): ReactNode };
  showFollowButton?: boolean;
}

/** The header of lists that belong to a person: it says whose they are. */
export function ScreenHeaderWithHandle({ route, options, showFollowButton, ...props }: Props) {
  const { handle, profileId } = (route.params ?? {}) as { handle?: string; profileId?: number };
  const { headerTitle, title, headerRight } = options;
  const owner = handle ?? (typeof headerTitle === 'string' ? headerTitle : undefined);
  return (
    <ScreenHeader
      rightElement={
        headerRight?.({}) ??
        (showFollowButton && profileId && (
          <FollowButton
            followeeId={profileId}
            followeeHandle={owner}
            followInfo={{ referrer_profile_id: profileId, follow_source: 'unknown' }}
            sizeVariant="small"
          />
        ))
      }
      {...props}
      options={{ ...options, headerTitle: owner ? formatHandle(owner) : title }}
    />
  );
}
