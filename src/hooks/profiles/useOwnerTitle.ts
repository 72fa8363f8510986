import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { useGetPublicProfile } from './useGetPublicProfile';

/** Writes into the header whose list this is, as soon as it is known. */
export function useOwnerTitle(profileId: number | undefined) {
  const navigation = useNavigation();
  const handle = useGetPublicProfile({ profileId }).data?.handle;
  useLayoutEffect(() => {
    if (handle) navigation.setOptions({ headerTitle: handle });
  }, [handle, navigation]);
}
