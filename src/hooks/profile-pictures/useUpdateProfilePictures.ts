import {
  GetPublicProfileDocument,
  ProfileMediaStatus,
  UpdateProfilePicturesDocument,
  type GetPublicProfilePageQuery,
} from '#/api/oblune/graphql/generated';
import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { operationKey } from '#/core/query/queryKeys';
import { SessionEndedError } from '#/core/session/currentSession';
import { isCurrentSession } from '#/core/session/currentSession';
import { useAuth } from '#/hooks/auth/useAuth';
import { useSession } from '#/hooks/auth/useSession';
import {
  useInvalidatePrivateProfileAndHomeScreen,
  useInvalidateProfilePictureAnalysisResults,
} from '#/hooks/invalidation/useInvalidations';
import { useActiveProfile } from '#/hooks/user/useUser';
import { change } from '#/services/changes/change';
import {
  transformProfileMediaResult,
  type ProfilePictureWithResult,
} from '#/transformers/profile/profileMedia';
import { transformProfilePicturesUpdate } from '#/transformers/profile/profilePageUpdates';
import { ArrayUtils } from '#/utils/ArrayUtils';

const TIMEOUT_MS = 30_000;
const NOTHING_TO_SAVE = 'Invalid profile ID or images array is empty';

/** A saved picture that the backend has not looked at yet. */
const toPending = (url: string): ProfilePictureWithResult => ({
  url,
  status: ProfileMediaStatus.PENDING,
  markedAsDeleted: false,
});

async function readPictures(profileId: number, { session }: RequestOptions) {
  const { publicProfile } = await obluneFetch(GetPublicProfileDocument, { profileId }, { session })();
  if (!publicProfile) throw new Error('The profile could not be read');
  return publicProfile.pictures ?? [];
}

/** What a person has made of the pictures: their order, and which of them are gone. */
export interface PictureArrangement {
  order: string[];
  removed: string[];
}

/** What has been added elsewhere in the meantime comes after the others. */
const arrange = ({ order, removed }: PictureArrangement) => {
  const decided = new Set([...order, ...removed]);
  return (pictures: string[]) => [...order, ...pictures.filter((url) => !decided.has(url))];
};

interface PicturesSave {
  profileId: number;
  pictures: string[];
  /** What they replace. */
  stored: string[];
}

async function savePictures({ profileId, pictures, stored }: PicturesSave, request: RequestOptions) {
  const shouldAnalyze = !ArrayUtils.isEqual(pictures, stored);
  const input = { profileId, pictures, analyse: shouldAnalyze };
  const answer = await obluneFetch(
    UpdateProfilePicturesDocument,
    { input },
    { ...request, timeout: TIMEOUT_MS },
  )();
  const { success, results } = answer.updateProfilePictures;
  if (!success && !results) throw new ObluneHttpError({ message: 'The pictures were not accepted' });

  const analyzedResult = results?.map(transformProfileMediaResult) ?? pictures.map(toPending);
  LoggerService.debug('Profile pictures update executed', {
    successful: success,
    analyzedResult,
    shouldAnalyze,
  });
  return analyzedResult;
}

/** Replaces the profile's pictures, and tells what the backend found in them. */
export function useUpdateProfilePictures() {
  const profile = useActiveProfile();
  const session = useSession();
  const { refreshAuthUser } = useAuth();
  const invalidateProfileAndHome = useInvalidatePrivateProfileAndHomeScreen();
  const invalidateResults = useInvalidateProfilePictureAnalysisResults();

  /** Gets the pictures as they are when its turn comes; done twice, it changes nothing more. */
  async function save(edit: (pictures: string[]) => string[], input: object, known?: string[]) {
    const profileId = profile?.id;
    if (!profileId || edit(known ?? []).length === 0) {
      LoggerService.warn(`Profile pictures update failed: ${NOTHING_TO_SAVE}`);
      throw new Error(NOTHING_TO_SAVE);
    }
    // The upload may have taken longer than the session.
    if (!isCurrentSession(session)) throw new SessionEndedError();
    try {
      return await change({
        of: 'profile pictures',
        input,
        async send(request) {
          const stored = known ?? (await readPictures(profileId, request));
          return savePictures({ profileId, pictures: edit(stored), stored }, request);
        },
        isRepeatable: true,
        show: [
          {
            key: operationKey('GetPublicProfilePage', { profileId }),
            update: (page: GetPublicProfilePageQuery) =>
              transformProfilePicturesUpdate(
                { pictures: edit(page.publicProfilePage?.profile.pictures ?? []) },
                page,
              ),
          },
        ],
        refresh() {
          invalidateProfileAndHome();
          invalidateResults();
        },
        failure: null,
      });
    } finally {
      await refreshAuthUser();
    }
  }

  return {
    updateProfilePictures: (pictures: string[]) => save(() => pictures, { pictures }, profile?.pictures),
    arrangeProfilePictures: (arrangement: PictureArrangement) => save(arrange(arrangement), arrangement),
    addProfilePicture: (url: string) =>
      save((pictures) => (pictures.includes(url) ? pictures : [...pictures, url]), { url }),
  };
}
