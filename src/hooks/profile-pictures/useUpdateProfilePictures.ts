import { Mutex } from 'async-mutex';

import {
  GetPublicProfileDocument,
  ProfileMediaStatus,
  UpdateProfilePicturesDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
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
import { transformProfilePicturesUpdate } from '#/transformers/profile/profilePageUpdates';
import { ArrayUtils } from '#/utils/ArrayUtils';

const TIMEOUT_MS = 30_000;
const NOTHING_TO_SAVE = 'Invalid profile ID or images array is empty';

interface StoredProfile {
  id: number;
  pictures: string[];
}

/** A saved picture that the backend has not looked at yet. */
const toPending = (url: string): ProfilePictureWithResult => ({
  url,
  status: ProfileMediaStatus.PENDING,
  markedAsDeleted: false,
});

async function savePictures({ id: profileId, pictures: stored }: StoredProfile, pictures: string[]) {
  const shouldAnalyze = !ArrayUtils.isEqual(pictures, stored);
  const { rollback } = await optimisticUpdate([
    {
      key: operationKey('GetPublicProfilePage', { profileId }),
      update: (page) => transformProfilePicturesUpdate({ pictures }, page),
    },
  ]);
  try {
    const request = obluneFetch(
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

/** A save replaces the whole list, so it starts from the one that the save before it has left. */
const saves = new Mutex();

async function readPictures(profileId: number) {
  const { publicProfile } = await obluneFetch(GetPublicProfileDocument, { profileId })();
  if (!publicProfile) throw new Error('The profile could not be read');
  return publicProfile.pictures ?? [];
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

  /** Changes the pictures that the backend holds, whatever has been loaded or rearranged here. */
  const changeProfilePictures = (change: (stored: string[]) => string[]) =>
    saves.runExclusive(async () => {
      if (!profile?.id) throw new Error(NOTHING_TO_SAVE);
      return updateProfilePictures(change(await readPictures(profile.id)));
    });

  return {
    updateProfilePictures,
    changeProfilePictures,
    addProfilePicture: (url: string) => changeProfilePictures((stored) => [...stored, url]),
  };
}
