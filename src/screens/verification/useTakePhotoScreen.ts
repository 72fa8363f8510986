import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { parseISO } from 'date-fns/parseISO';
import { useAtomValue, useSetAtom } from 'jotai';
import { useCallback, useRef, useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { useInterval } from '#/hooks/animation/useInterval';
import { useAppReopened } from '#/hooks/app-state/useAppState';
import { useBusy } from '#/hooks/state/useBusy';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { useCameraPermission } from '#/hooks/verification/useCameraPermission';
import { getTranslation } from '#/localization/translator';
import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { holdsRoute } from '#/navigation/routeBoundRouter';
import type { VerificationParamList } from '#/navigation/routes';
import type { FrontCameraHandle } from '#/platform/camera';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import {
  AccountVerifiedAlertMethodsAtom,
  IsVerifiedProfileAtom,
} from '#/states/Verification/verificationAtoms';
import { formatDateOfBirth } from '#/transformers/formatting/moments';
import { wait } from '#/utils/wait';
import { useVerifiedElsewhere } from './useVerifiedElsewhere';
import { checkSelfie, type Refusal } from './verifyIdentity';

export type TakePhotoProps = NativeStackScreenProps<VerificationParamList, 'TakePhoto'>;

const STEPS = (['age', 'similarity', 'finger', 'reality', 'end'] as const).map((step) =>
  getTranslation(`verification.takePhoto.steps.${step}`),
);
const STEP_MS = 1000;
const ALERT_MS = 2000;
const SELFIE_QUALITY = 0.6;

const UNKNOWN_FAILURE: Refusal = { failureReason: 'unknown', hasReachedMaxAttempts: false };

/** Whether a route is still in its stack, on top or beneath others. */
function isRouteOpen(key?: string) {
  const root = AppNavigationRef.isReady() && AppNavigationRef.getRootState();
  return !!root && !!key && root.routes.some((route) => holdsRoute(route, key));
}

export function useTakePhotoScreen({ navigation, route }: TakePhotoProps) {
  const { selectedPhotoUrl, onSuccess, ageMatchDateOfBirth } = route.params;
  const cameraRef = useRef<FrontCameraHandle>(null);
  const { isBusy, run } = useBusy();
  useVerifiedElsewhere(route.params, isBusy);
  const [image, setImage] = useState<string | null>(null);
  const [isCameraOpen, setIsCameraOpen] = useState(false);
  const { processing, startProgress, stopProgress } = useProgress();
  const { isPermissionGranted: hasPermission, requestCameraPermission } = useCameraPermission();
  const profileId = useActiveProfileId();
  const setIsVerified = useSetAtom(IsVerifiedProfileAtom);
  const { show } = useAtomValue(AccountVerifiedAlertMethodsAtom);

  useFocusEffect(useCallback(() => void requestCameraPermission(), [requestCameraPermission]));
  useAppReopened(requestCameraPermission);

  /** An answer that comes after the user has left changes the profile, but not what they do now. */
  async function closeTheStackAndShowSuccessModal(session: number, flowKey?: string) {
    if (!isCurrentSession(session)) return;
    setIsVerified(true);
    show(ALERT_MS);
    if (!isRouteOpen(flowKey)) return;
    navigation.getParent()?.goBack();
    try {
      await onSuccess?.({ verifiedPictureUrl: selectedPhotoUrl });
    } catch (error) {
      LoggerService.error('[Verification] What waited for it could not go on', { error });
    }
  }

  const refuse = (refusal: Refusal) => {
    if (isRouteOpen(route.key)) navigation.navigate('TryAgain', refusal);
  };

  async function takeAndCheck() {
    const session = currentSession();
    const flowKey = navigation.getState().routes[0]?.key;
    const selfie = await cameraRef.current?.takePicture({ quality: SELFIE_QUALITY });
    if (!selfie?.base64 || profileId === undefined) return;

    Analytics.trackEvent(AnalyticsEvent.VERIFICATION_SELFIE_CAPTURED);
    setImage(selfie.uri);
    setIsCameraOpen(false);
    const check = checkSelfie({
      profileId,
      selfieImage: `data:image/jpeg;base64,${selfie.base64}`,
      profilePhotoUrl: selectedPhotoUrl,
      ageMatchDateOfBirth: ageMatchDateOfBirth && formatDateOfBirth(parseISO(ageMatchDateOfBirth)),
    });
    const [{ isVerified, refusal }] = await Promise.all([check, wait(STEPS.length * STEP_MS)]);
    if (refusal) refuse(refusal);
    else if (isVerified) void closeTheStackAndShowSuccessModal(session, flowKey);
  }

  async function takePhotoAndProcessIt() {
    startProgress();
    try {
      await takeAndCheck();
    } catch (error) {
      LoggerService.debug('Error verifying identity', { error });
      refuse(UNKNOWN_FAILURE);
    }
    stopProgress();
    setImage(null);
  }

  return {
    cameraRef,
    isCameraOpen,
    onCameraOpened: () => setIsCameraOpen(true),
    image,
    processing,
    hasPermission,
    requestCameraPermission,
    takePhotoAndProcessIt: () => run(takePhotoAndProcessIt),
  };
}

/** Says what is being checked, a second for each step; the last one stays until the answer comes. */
function useProgress() {
  const [step, setStep] = useState(-1);
  const { runInterval, resetInterval } = useInterval();
  return {
    processing: STEPS[step] ?? null,
    startProgress() {
      Analytics.trackEvent(AnalyticsEvent.VERIFICATION_PROCESSING_SHOWN);
      setStep(0);
      runInterval(() => setStep((last) => Math.min(last + 1, STEPS.length - 1)), STEP_MS);
    },
    stopProgress() {
      resetInterval();
      setStep(-1);
    },
  };
}
