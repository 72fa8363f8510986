import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { MAX_PROFILE_PICTURES } from '#/components/profile-pictures/pictureGrid';
import { LoggerService } from '#/core/logger/LoggerService';
import { useProfilePicturesWithResults } from '#/hooks/profile-pictures/useProfilePicturesWithResults';
import { useProfileUploadedPictureAnalysisResult } from '#/hooks/profile-pictures/useProfileUploadedPictureAnalysisResult';
import { useUpdateProfilePictures } from '#/hooks/profile-pictures/useUpdateProfilePictures';
import { useReadState } from '#/hooks/query/useReadState';
import { useBusy } from '#/hooks/state/useBusy';
import type { VerificationParamList } from '#/navigation/routes';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { reportFailure } from '#/services/toast/reportFailure';
import { mergeResults } from '#/transformers/profile/pictureDraft';
import { judgePictures } from './judgePictures';
import { useVerifiedElsewhere } from './useVerifiedElsewhere';

export type ConfirmYourPhotoProps = NativeStackScreenProps<VerificationParamList, 'ConfirmYourPhoto'>;

export function useConfirmYourPhotoScreen({ navigation, route }: ConfirmYourPhotoProps) {
  useVerifiedElsewhere(route.params);
  const { profilePicturesWithResults, setProfilePicturesWithResults } = useProfilePicturesWithResults({
    keepPreviousData: true,
  });
  const { addProfilePicture } = useUpdateProfilePictures();
  const analysis = useProfileUploadedPictureAnalysisResult();
  const state = useReadState(analysis);
  const { isBusy: isAnalyzing, run } = useBusy();
  const [chosenUrl, setChosenUrl] = useState<string | null>(null);

  const pictures = judgePictures(profilePicturesWithResults);
  const validPictures = pictures.filter(({ failureReason }) => !failureReason);
  const selectedImage = validPictures.find(({ url }) => url === chosenUrl) ?? validPictures[0] ?? null;
  const canAdd = profilePicturesWithResults.length < MAX_PROFILE_PICTURES;
  const isListKnown = profilePicturesWithResults.length > 0 || analysis.data?.length === 0;

  async function addImage(url: string) {
    const startedAt = Date.now();
    try {
      const results = await addProfilePicture(url);
      LoggerService.info('Profile Image analyzed', { asset: url, duration: Date.now() - startedAt });
      setProfilePicturesWithResults((draft) => mergeResults(draft, results));
    } catch (error) {
      reportFailure('[Verification] A picture could not be saved', { error });
    }
  }

  function goToTakePhotoScreen() {
    if (!selectedImage || !navigation.isFocused()) return;
    Analytics.trackEvent(AnalyticsEvent.VERIFICATION_PHOTO_CONFIRMED);
    navigation.navigate('TakePhoto', { ...route.params, selectedPhotoUrl: selectedImage.url });
  }

  return {
    profilePicturesWithResults,
    /** The add tile is the empty entry. */
    placeholderAndImages: canAdd ? [...pictures, null] : pictures,
    isListKnown,
    hasFailed: state === 'failed' && !isListKnown,
    reload: analysis.refetch,
    isAnalyzing,
    addImage: (url: string) => run(() => addImage(url)),
    selectedImage,
    hasSelectedImage: selectedImage !== null,
    setSelectedImage: setChosenUrl,
    goToTakePhotoScreen,
    continueButtonDisabled: isAnalyzing || !selectedImage,
    hasValidImage: validPictures.length > 0,
  };
}
