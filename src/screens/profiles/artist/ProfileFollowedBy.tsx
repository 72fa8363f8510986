import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProfileFollowDirection, useGetPublicProfileFollowsQuery } from '#/api/oblune/graphql/generated';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import { getTextHeight } from '#/theme/FontStyles';
import { formatHandle } from '#/transformers/formatting/names';

const TOUCH_SLOP = { top: 16, bottom: 16, left: 2, right: 2 };

export function ProfileFollowedBy({ profileId }: { profileId: number }) {
  const { t } = useLocalization();
  const { data, isLoading } = useGetPublicProfileFollowsQuery({
    take: 2,
    direction: ProfileFollowDirection.Followers,
    profileId,
  });
  if (isLoading) return <View style={{ height: getTextHeight(10) }} />;
  const followers = data?.publicProfile?.follows.data ?? [];
  if (followers.length === 0) return null;
  return (
    <View style={styles.line}>
      <Words>{t('profile.followedBy')}</Words>
      {followers.map((follower, index) => (
        <Fragment key={follower.profileId}>
          {index > 0 && <Words>{t('profile.followedByAnd')}</Words>}
          <PressableOpacity
            hitSlop={TOUCH_SLOP}
            onPress={() => navigateToProfile({ profileId: follower.profileId, handle: follower.handle })}
            style={styles.name}
          >
            <OBText variant="10BoldParagraph" color={Color.WHITE_80} numberOfLines={1}>
              {formatHandle(follower.handle)}
            </OBText>
          </PressableOpacity>
        </Fragment>
      ))}
    </View>
  );
}

const Words = ({ children }: { children: string }) => (
  <OBText variant="10RegularParagraph" color={Color.WHITE_80} style={styles.words}>
    {children}
  </OBText>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  words: { flexShrink: 0 },
  name: { flexShrink: 1 },
});
