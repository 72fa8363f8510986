import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { useGetPublicProfile } from './useGetPublicProfile';

/** Puts the owner's name into the header as soon as it is known. */
export function useOwnerTitle(profileId: number | undefined) {
  const navigation = useNavigation();
  const handle = useGetPublicProfile({ profileId }).data?.handle;
  useLayoutEffect(() => {
    if (handle) navigation.setOptions({ headerTitle: handle });
  }, [handle, navigation]);
}
