import {
  ProfileMediaStatus,
  UpdateProfilePicturesDocument,
  type GetPublicProfilePageQuery,
  type UpdateProfilePicturesMutation,
} from '#/api/oblune/graphql/generated';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { LoggerService } from '#/core/logger/LoggerService';
import { optimisticUpdate } from '#/core/query/optimisticUpdate';
import { operationKey } from '#/core/query/queryKeys';
import { useAuth } from '#/hooks/auth/useAuth';
import {
  useInvalidatePrivateProfileAndHomeScreen,
  useInvalidateProfilePictureAnalysisResults,
} from '#/hooks/invalidation/useInvalidations';
import { useActiveProfile } from '#/hooks/user/useUser';
import {
  transformProfileMediaResult,
  type ProfilePictureWithResult,
} from '#/transformers/profile/profileMedia';

const TIMEOUT_MS = 30_000;
const NOTHING_TO_SAVE = 'Invalid profile ID or images array is empty';

interface StoredProfile {
  id: number;
  pictures: string[];
}

const isSameList = (one: string[], other: string[]) =>
  one.length === other.length && one.every((url, place) => url === other[place]);

const withPictures =
  (pictures: string[]) =>
  (data: GetPublicProfilePageQuery): GetPublicProfilePageQuery => {
    const { publicProfilePage: page } = data;
    const changed = { pictures, picture: pictures[0] };
    return { ...data, publicProfilePage: page && { ...page, profile: { ...page.profile, ...changed } } };
  };

/** A saved picture that the backend has not looked at yet. */
const toPending = (url: string): ProfilePictureWithResult => ({
  url,
  status: ProfileMediaStatus.PENDING,
  markedAsDeleted: false,
});

async function savePictures({ id: profileId, pictures: stored }: StoredProfile, pictures: string[]) {
  const shouldAnalyze = !isSameList(pictures, stored);
  const { rollback } = await optimisticUpdate([
    { key: operationKey('GetPublicProfilePage', { profileId }), update: withPictures(pictures) },
  ]);
  try {
    const request = ObluneClient.graphqlPrivate<UpdateProfilePicturesMutation>(
      UpdateProfilePicturesDocument,
      { input: { profileId, pictures, analyse: shouldAnalyze } },
      { timeout: TIMEOUT_MS },
    );
    const { success, results } = (await request()).updateProfilePictures;
    if (!success && !results) throw new Error('The pictures were not accepted');

    const analyzedResult = results?.map(transformProfileMediaResult) ?? pictures.map(toPending);
    LoggerService.debug('Profile pictures update executed', {
      successful: success,
      analyzedResult,
      shouldAnalyze,
    });
    return analyzedResult;
  } catch (error) {
    rollback();
    LoggerService.error('Failed to update profile pictures', { error });
    throw error;
  }
}

/** Replaces the profile's pictures, and tells what the backend found in them. */
export function useUpdateProfilePictures() {
  const profile = useActiveProfile();
  const { refreshAuthUser } = useAuth();
  const invalidateProfileAndHome = useInvalidatePrivateProfileAndHomeScreen();
  const invalidateResults = useInvalidateProfilePictureAnalysisResults();

  const settle = async () => {
    invalidateProfileAndHome();
    invalidateResults();
    await refreshAuthUser();
  };

  async function updateProfilePictures(pictures: string[]) {
    if (!profile?.id || pictures.length === 0) {
      LoggerService.warn(`Profile pictures update failed: ${NOTHING_TO_SAVE}`);
      throw new Error(NOTHING_TO_SAVE);
    }
    return savePictures(profile, pictures).finally(settle);
  }

  return { updateProfilePictures };
}
