import {
  useGetPictureAnalysisResultsQuery,
  type GetPictureAnalysisResultsQuery,
} from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformProfileMediaResult } from '#/transformers/profile/profileMedia';

const toPictures = ({ profile }: GetPictureAnalysisResultsQuery) =>
  profile?.pictureAnalysis?.results?.map(transformProfileMediaResult) ?? [];

export function useProfileUploadedPictureAnalysisResult() {
  const profileId = useActiveProfileId();
  return useGetPictureAnalysisResultsQuery(
    { profileId: profileId ?? 0 },
    { enabled: profileId !== undefined, select: toPictures },
  );
}
