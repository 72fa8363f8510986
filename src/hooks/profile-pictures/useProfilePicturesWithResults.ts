import { useFocusEffect } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { useCallback, useState } from 'react';

import { useUnderWay } from '#/hooks/query/useChange';
import { ProfilePicturesWithResultsAtom } from '#/states/ProfilePictures/profilePicturesAtom';
import { mergeResults } from '#/transformers/profile/pictureDraft';
import { useProfileUploadedPictureAnalysisResult } from './useProfileUploadedPictureAnalysisResult';

interface Options {
  /** A list that another screen has begun to change is taken as it is. */
  keepPreviousData?: boolean;
}

/** The shared list of pictures, which follows the backend while the calling screen has the focus. */
export function useProfilePicturesWithResults({ keepPreviousData = false }: Options = {}) {
  const [profilePicturesWithResults, setProfilePicturesWithResults] = useAtom(ProfilePicturesWithResultsAtom);
  const hasDraft = keepPreviousData && profilePicturesWithResults.length > 0;
  // A save shows as done before it is, and may still fail.
  const isWaiting = useUnderWay('profile pictures') !== undefined && hasDraft;
  const [isKept] = useState(hasDraft && !isWaiting);
  const { data } = useProfileUploadedPictureAnalysisResult();

  useFocusEffect(
    useCallback(() => {
      if (data && !isKept && !isWaiting)
        setProfilePicturesWithResults((draft) => (keepPreviousData ? mergeResults(draft, data) : data));
    }, [data, isKept, isWaiting, keepPreviousData, setProfilePicturesWithResults]),
  );

  return { profilePicturesWithResults, setProfilePicturesWithResults };
}
