import { StyleSheet, View } from 'react-native';

import { useGetPublicProfileArtistSupportersQuery } from '#/api/oblune/graphql/generated';
import { SectionHeader } from '#/components/header/SectionHeader';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { navigateToProfile } from '#/navigation/navigateTo';
import { openInTab } from '#/navigation/openInTab';
import { formatHandle } from '#/transformers/formatting/names';
import { COLLECTORS_LIST_PREVIEW_LIMIT } from '#/transformers/paging/paging';
import { ProfileSection, SectionRow } from '../ProfileSection';
import { ProfileRankedItem } from './ProfileRankedItem';

/** Who has spent most on an artist's releases. */
export function ProfileSupportersSection() {
  const { t } = useLocalization();
  const { profileId = 0 } = useRouteProfileParams();
  const { data, isLoading } = useGetPublicProfileArtistSupportersQuery(
    { profileId, take: COLLECTORS_LIST_PREVIEW_LIMIT },
    { enabled: profileId > 0 },
  );
  if (isLoading) {
    return (
      <ProfileSection>
        <View style={styles.loading}>
          {[0, 1, 2].map((place) => (
            <Skeleton key={place} width={100} height={100} radius="round" />
          ))}
        </View>
      </ProfileSection>
    );
  }
  const { data: supporters = [], total = 0 } = data?.publicProfileArtistSupporters ?? {};
  if (supporters.length === 0) return null;
  const showAll = () => openInTab('Supporters', { profileId, supportersCount: total });
  return (
    <ProfileSection>
      <SectionHeader
        title={t('profile.sections.supporters.title')}
        superscript={total}
        onShowAllPress={total > COLLECTORS_LIST_PREVIEW_LIMIT ? showAll : undefined}
      />
      <SectionRow>
        {supporters.map(({ supportId, amountSpent, profile }, index) => (
          <ProfileRankedItem
            key={supportId}
            rank={index + 1}
            picture={profile.picture ?? null}
            handle={profile.handle}
            avatarColourMix={profile.avatarColourMix}
            label={formatHandle(profile.handle)}
            amountSpent={amountSpent}
            haptic="soft"
            onPress={() => navigateToProfile({ profileId: profile.id, isArtist: profile.isArtist })}
          />
        ))}
      </SectionRow>
    </ProfileSection>
  );
}

const styles = StyleSheet.create({ loading: { flexDirection: 'row', justifyContent: 'center', gap: 12 } });
