import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useCallback, useState } from 'react';

import type { VerificationParamList } from '#/navigation/routes';
import { IsVerifiedProfileAtom } from '#/states/Verification/verificationAtoms';

/** Whoever is verified on another device meanwhile needs no selfie here: what waited for it goes on. */
export function useVerifiedElsewhere(params: VerificationParamList['GetStarted'], isChecking = false) {
  const { onSuccess, ageMatchDateOfBirth } = params ?? {};
  const navigation = useNavigation();
  const isVerified = useAtomValue(IsVerifiedProfileAtom);
  const [wasVerified] = useState(isVerified);
  // A new birthday has to be confirmed all the same.
  const isOver = isVerified && !wasVerified && !isChecking && !ageMatchDateOfBirth;
  useFocusEffect(
    useCallback(() => {
      if (!isOver) return;
      navigation.getParent()?.goBack();
      void onSuccess?.({});
    }, [isOver, navigation, onSuccess]),
  );
}
