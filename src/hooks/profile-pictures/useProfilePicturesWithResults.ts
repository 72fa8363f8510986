import { useFocusEffect } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { useCallback, useState } from 'react';

import { ProfilePicturesWithResultsAtom } from '#/states/ProfilePictures/profilePicturesAtom';
import { useProfileUploadedPictureAnalysisResult } from './useProfileUploadedPictureAnalysisResult';

interface Options {
  /** A list that another screen has begun to change is taken as it is. */
  keepPreviousData?: boolean;
}

/** The shared list of pictures, which follows the backend while the calling screen has the focus. */
export function useProfilePicturesWithResults({ keepPreviousData = false }: Options = {}) {
  const [profilePicturesWithResults, setProfilePicturesWithResults] = useAtom(ProfilePicturesWithResultsAtom);
  const [isKept] = useState(keepPreviousData && profilePicturesWithResults.length > 0);
  const { data } = useProfileUploadedPictureAnalysisResult();

  useFocusEffect(
    useCallback(() => {
      if (data && !isKept) setProfilePicturesWithResults(data);
    }, [data, isKept, setProfilePicturesWithResults]),
  );

  return { profilePicturesWithResults, setProfilePicturesWithResults };
}
