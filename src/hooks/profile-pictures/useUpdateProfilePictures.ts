import {
  GetPictureAnalysisResultsDocument,
  ProfileMediaStatus,
  UpdateProfilePicturesDocument,
  type GetPictureAnalysisResultsQuery,
  type GetPublicProfilePageQuery,
} from '#/api/oblune/graphql/generated';
import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { operationKey } from '#/core/query/queryKeys';
import { assertSession } from '#/core/session/currentSession';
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
  urlsOf,
  type ProfilePictureWithResult,
} from '#/transformers/profile/profileMedia';
import { transformProfilePicturesUpdate } from '#/transformers/profile/profilePageUpdates';
import type { PrivateProfile } from '#/transformers/profile/types';
import { ArrayUtils } from '#/utils/ArrayUtils';

const TIMEOUT_MS = 30_000;
const NOTHING_TO_SAVE = 'Invalid profile ID or images array is empty';

/** A saved picture that the backend has not looked at yet. */
const toPending = (url: string): ProfilePictureWithResult => ({
  url,
  status: ProfileMediaStatus.PENDING,
  markedAsDeleted: false,
});

/** As the backend holds them, with those that it refused. */
async function readPictures({ id, pictures }: PrivateProfile, { session }: RequestOptions) {
  const read = obluneFetch(GetPictureAnalysisResultsDocument, { profileId: id }, { session });
  const { profile } = await read();
  if (!profile) throw new Error('The profile could not be read');
  return profile.pictureAnalysis?.results?.map(transformProfileMediaResult) ?? pictures.map(toPending);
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

async function savePictures(profileId: number, pictures: string[], request: RequestOptions) {
  const input = { profileId, pictures, analyse: true };
  const answer = await obluneFetch(
    UpdateProfilePicturesDocument,
    { input },
    { ...request, timeout: TIMEOUT_MS },
  )();
  const { success, results } = answer.updateProfilePictures;
  if (!success && !results) throw new ObluneHttpError({ message: 'The pictures were not accepted' });

  const analyzedResult = results?.map(transformProfileMediaResult) ?? pictures.map(toPending);
  LoggerService.debug('Profile pictures update executed', { successful: success, analyzedResult });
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
  async function save(edit: (pictures: string[]) => string[], input: object) {
    const profileId = profile?.id;
    if (!profileId || edit([]).length === 0) {
      LoggerService.warn(`Profile pictures update failed: ${NOTHING_TO_SAVE}`);
      throw new Error(NOTHING_TO_SAVE);
    }
    // The upload may have taken longer than the session.
    assertSession(session);
    try {
      return await change({
        of: 'profile pictures',
        input,
        async send(request) {
          const held = await readPictures(profile, request);
          const pictures = edit(urlsOf(held));
          // There is nothing to change either if only the answer to the first try was lost.
          if (ArrayUtils.isEqual(pictures, urlsOf(held))) return held;
          return savePictures(profileId, pictures, request);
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
          {
            // Until they are read again, a deleted one would be back for whoever opens the pictures meanwhile.
            key: operationKey('GetPictureAnalysisResults', { profileId }),
            update(known: GetPictureAnalysisResultsQuery) {
              const results = known.profile?.pictureAnalysis?.results ?? [];
              const urls = edit(urlsOf(results));
              const kept = urls.flatMap((url) => results.find((result) => result.url === url) ?? []);
              return { profile: { pictureAnalysis: { success: true, results: kept } } };
            },
          },
        ],
        refresh: invalidateProfileAndHome,
        failure: null,
      });
    } finally {
      // Also before another picture is judged: until then, a deleted one would show.
      invalidateResults();
      await refreshAuthUser();
    }
  }

  return {
    updateProfilePictures: (pictures: string[]) => save(() => pictures, { pictures }),
    arrangeProfilePictures: (arrangement: PictureArrangement) => save(arrange(arrangement), arrangement),
    addProfilePicture: (url: string) =>
      save((pictures) => (pictures.includes(url) ? pictures : [...pictures, url]), { url }),
  };
}
