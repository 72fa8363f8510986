import {
  useGetPublicProfileArtistSupportersQuery,
  type GetPublicProfileArtistSupportersQuery,
} from '#/api/oblune/graphql/generated';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { navigateToProfile } from '#/navigation/navigateTo';
import { openInTab } from '#/navigation/openInTab';
import { formatHandle } from '#/transformers/formatting/names';
import { COLLECTORS_LIST_PREVIEW_LIMIT } from '#/transformers/paging/paging';
import { LoadedSection } from '../ProfileSection';
import { RankedProfiles, WaitingRankedItems } from './ProfileRankedItem';

const selectSupporters = ({ publicProfileArtistSupporters }: GetPublicProfileArtistSupportersQuery) =>
  publicProfileArtistSupporters;

/** Who has spent most on an artist's releases. */
export function ProfileSupportersSection() {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const supporters = useGetPublicProfileArtistSupportersQuery(
    { profileId, take: COLLECTORS_LIST_PREVIEW_LIMIT },
    { select: selectSupporters },
  );
  return (
    <LoadedSection
      of={supporters}
      title={t('profile.sections.supporters.title')}
      getHeader={({ total }) => ({
        superscript: total,
        onShowAllPress:
          total > COLLECTORS_LIST_PREVIEW_LIMIT
            ? () => openInTab('Supporters', { profileId, supportersCount: total })
            : undefined,
      })}
      isEmpty={({ data }) => data.length === 0}
      waiting={<WaitingRankedItems />}
    >
      {({ data }) => (
        <RankedProfiles
          supports={data}
          getLabel={({ handle }) => formatHandle(handle)}
          haptic="soft"
          onPress={({ id, isArtist }) => navigateToProfile({ profileId: id, isArtist })}
        />
      )}
    </LoadedSection>
  );
}
