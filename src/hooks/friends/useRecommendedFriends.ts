import {
  useGetRecommendedMusicMatchingProfileQuery,
  type GetRecommendedMusicMatchingProfileQuery,
} from '#/api/oblune/graphql/generated';
import { useActiveProfile } from '#/hooks/user/useUser';
import { transformSuggestedProfiles } from '#/transformers/friend/suggestedProfile';
import { transformSuggestedProfileToDetailedFriend } from '#/transformers/friend/detailedFriend';
import type { SuggestedProfile } from '#/transformers/friend/types';
import { useAddFriend } from './useAddFriend';

interface Input {
  limit: number;
  /** Where they are suggested, for the analytics. */
  source: string;
}

const selectProfiles = ({ homePage }: GetRecommendedMusicMatchingProfileQuery) =>
  transformSuggestedProfiles(homePage.cards);

/** People of the user's country with a similar taste in music. */
export function useRecommendedFriends({ limit, source }: Input) {
  const { addFriend } = useAddFriend();
  const countryCode = useActiveProfile()?.city?.countryIsoCode;
  const query = useGetRecommendedMusicMatchingProfileQuery(
    { countryCodes: countryCode ? [countryCode] : undefined },
    { select: selectProfiles },
  );

  return {
    ...query,
    data: query.data?.slice(0, limit) ?? [],
    onAddFriend: (profile: SuggestedProfile) =>
      addFriend({
        friend: transformSuggestedProfileToDetailedFriend(profile),
        source,
        showSuccessToast: true,
        openNewFriendScreen: true,
      }),
  };
}
