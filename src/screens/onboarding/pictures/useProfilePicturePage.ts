import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { useProfileUploadedPictureAnalysisResult } from '#/hooks/profile-pictures/useProfileUploadedPictureAnalysisResult';
import { useUpdateProfilePictures } from '#/hooks/profile-pictures/useUpdateProfilePictures';
import { useUserImageUploadActionSheet } from '#/hooks/profile-pictures/useUserImageUploadActionSheet';
import { useSingleTap } from '#/hooks/state/useSingleTap';
import { useActiveProfile } from '#/hooks/user/useUser';
import { dispatchNativeCommand } from '#/platform/nativeCommand';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { clamp } from '#/utils/clamp';
import { getProfileColourId } from '#/utils/profileColours';
import { useOnboardingProfileCreation } from '../form/useOnboardingProfileCreation';
import { SLOT_STEP } from './pictureMeasures';
import { isBusy, toPictureState, type OnboardingPictureState } from './pictureStates';

const EMPTY: OnboardingPictureState = { status: 'empty' };
const RETRY: OnboardingPictureState = { status: 'retry' };

/** There is room for more unless a rejected one has to be replaced first. */
const placeholderAfter = (pictures: readonly OnboardingPictureState[]) =>
  pictures.some(({ status }) => status === 'rejected') ? null : EMPTY;

/** The new person's pictures: added, judged, replaced, put in order. Saved ones stay whatever becomes of a new one. */
export function useProfilePicturePage() {
  const { data, setProfileAvatarColourMix } = useOnboardingProfileCreation();
  const { updateProfilePictures } = useUpdateProfilePictures();
  const singleTap = useSingleTap();
  const listRef = useRef<ScrollView>(null);
  // A save replaces the profile's whole list, so what it already holds belongs to it.
  const profile = useActiveProfile();
  const [held] = useState(() =>
    (profile?.pictures ?? []).map((image): OnboardingPictureState => ({ status: 'approved', image })),
  );
  const [images, setImages] = useState(held);
  const [placeholder, setPlaceholder] = useState<OnboardingPictureState | null>(EMPTY);
  const [focus, setFocus] = useState(0);

  const { data: verdicts } = useProfileUploadedPictureAnalysisResult();
  const [isJudged, setIsJudged] = useState(false);
  if (verdicts && !isJudged) {
    setIsJudged(true);
    // An upload on its way fills a place that must not move.
    if (images === held && placeholder === EMPTY) {
      // The profile itself may hold only those that were accepted.
      const unjudged = held.filter(({ image }) => !verdicts.some(({ url }) => url === image));
      const pictures = [...verdicts.map(toPictureState), ...unjudged];
      setImages(pictures);
      setPlaceholder(placeholderAfter(pictures));
    }
  }

  // A refused picture is what keeps the person here.
  const showRejected = useEffectEvent(() => {
    const x = images.findIndex(({ status }) => status === 'rejected') * SLOT_STEP;
    if (x > 0) dispatchNativeCommand(() => listRef.current?.scrollTo({ x, animated: false }));
  });
  useEffect(() => {
    if (isJudged) showRejected();
  }, [isJudged]);

  const slots = placeholder ? [...images, placeholder] : images;
  const focusedIndex = clamp(focus, 0, Math.max(0, slots.length - 1));
  const focusedImage = slots[focusedIndex] ?? EMPTY;

  const { avatarColourMix, handle } = data;
  const chooseColour = useEffectEvent(() => setProfileAvatarColourMix(getProfileColourId(handle)));
  useEffect(() => {
    if (!avatarColourMix) chooseColour();
  }, [avatarColourMix, handle]);

  const setSlot = (place: number, slot: OnboardingPictureState) => {
    if (place < images.length) {
      setImages((current) => current.map((known, index) => (index === place ? slot : known)));
      setPlaceholder(null);
    } else {
      setPlaceholder(slot);
    }
  };

  /** Returns the pictures as they were saved. A failure shows at the place that it concerns. */
  const save = async (pictures: OnboardingPictureState[], place: number) => {
    const addresses = pictures.flatMap(({ image }) => image ?? []);
    try {
      const results = await updateProfilePictures(addresses);
      if (results.at(-1)?.url) {
        Analytics.trackEvent(AnalyticsEvent.ONBOARDING_PROFILE_PHOTO_ADDED, {
          image_url: addresses.at(-1) ?? '',
        });
      }
      return results.map(toPictureState);
    } catch (error) {
      LoggerService.warn('Onboarding profile picture upload failed, refreshing uploaded pictures results', {
        error,
      });
      setSlot(place, RETRY);
    }
  };

  const keepUpload = async (image: string, place: number) => {
    const slot: OnboardingPictureState = { status: 'analyzing', image };
    setSlot(place, slot);
    const saved = await save([...images.slice(0, place), slot, ...images.slice(place + 1)], place);
    if (!saved) return;
    setImages(saved);
    setPlaceholder(placeholderAfter(saved));
  };

  const getButtonType = (): 'retry' | 'uploadAgain' | 'upload' => {
    if (focusedImage.status === 'retry') return 'retry';
    return focusedImage.failureReason ? 'uploadAgain' : 'upload';
  };
  const buttonType = getButtonType();

  const { openImageUploadActionSheet } = useUserImageUploadActionSheet({
    userAssetType: UserSignedAssetType.Profile,
    onBeforeUpload() {
      Analytics.trackEvent(
        buttonType === 'uploadAgain'
          ? AnalyticsEvent.ONBOARDING_PROFILE_PHOTO_UPLOAD_AGAIN_PRESSED
          : AnalyticsEvent.ONBOARDING_PROFILE_PHOTO_UPLOAD_PRESSED,
      );
      setSlot(focusedIndex, { status: 'loading' });
    },
    onSuccess: (image) => void keepUpload(image, focusedIndex),
    // A refused picture doesn't come back when its successor fails: its fault isn't that of the new one.
    onFailure: () => setSlot(focusedIndex, RETRY),
  });

  const isLoadingOrAnalyzing = slots.some(isBusy);
  const isStartingScreen = images.length === 0 && placeholder?.status === 'empty';
  const isApproved = images.some(({ status }) => status === 'approved');
  const isRejected = images.some(({ status }) => status === 'rejected');

  return {
    name: data.name,
    images,
    placeholder,
    focusedImage,
    buttonType,
    showUploadButton: buttonType !== 'upload' || isStartingScreen,
    isStartingScreen,
    isLoadingOrAnalyzing,
    shouldHideContinueButton: !isApproved || isRejected || isLoadingOrAnalyzing,
    openImageUploadActionSheet,
    listRef,

    /** An upload fills the place in focus, so another one is brought there first. */
    onPressEmptyPlace(place: number) {
      if (place === focusedIndex) openImageUploadActionSheet();
      else dispatchNativeCommand(() => listRef.current?.scrollTo({ x: place * SLOT_STEP, animated: true }));
    },
    removeImage: (index: number) =>
      singleTap(() => {
        const left = images.filter((_, place) => place !== index);
        setImages(left);
        setPlaceholder(placeholderAfter(left));
      }),
    onDragEnd: ({ data: sorted }: { data: OnboardingPictureState[] }) => setImages(sorted),
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setFocus(Math.round(nativeEvent.contentOffset.x / SLOT_STEP)),
    async onNext() {
      if (!(await save(images, images.length))) return false;
      Analytics.trackEvent(AnalyticsEvent.ONBOARDING_PROFILE_PHOTO_COMPLETED, { image_uploaded: true });
      return true;
    },
  };
}
