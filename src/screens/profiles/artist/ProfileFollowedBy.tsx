import { Fragment } from 'react';
import { View } from 'react-native';

import { ProfileFollowDirection, useGetPublicProfileFollowsQuery } from '#/api/oblune/graphql/generated';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import { getTextHeight } from '#/theme/FontStyles';
import { formatHandle } from '#/transformers/formatting/names';

const TAKE = 2;

/** Names two who follow somebody. */
export function ProfileFollowedBy({ profileId }: { profileId: number }) {
  const { t } = useLocalization();
  const { data, isLoading } = useGetPublicProfileFollowsQuery({
    take: TAKE,
    direction: ProfileFollowDirection.Followers,
    profileId,
  });
  if (isLoading) return <View style={{ height: getTextHeight(10) }} />;
  const followers = data?.publicProfile?.follows.data ?? [];
  if (followers.length === 0) return null;
  return (
    <OBText variant="10RegularParagraph" color={Color.WHITE_80} numberOfLines={1}>
      {`${t('profile.followedBy')} `}
      {followers.map((follower, index) => (
        <Fragment key={follower.profileId}>
          {index > 0 && ` ${t('profile.followedByAnd')} `}
          <OBText
            variant="10BoldParagraph"
            onPress={() => navigateToProfile({ profileId: follower.profileId, handle: follower.handle })}
          >
            {formatHandle(follower.handle)}
          </OBText>
        </Fragment>
      ))}
    </OBText>
  );
}
