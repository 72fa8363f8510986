import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { useActiveProfile } from '#/hooks/user/useUser';
import { useGetPublicProfile } from './useGetPublicProfile';

/** Puts the owner's name into the header as soon as it is known. */
export function useOwnerTitle(profileId: number | undefined) {
  const navigation = useNavigation();
  const own = useActiveProfile();
  const { data: profile } = useGetPublicProfile({ profileId });
  const handle = own?.id === profileId ? own?.handle : profile?.handle;
  useLayoutEffect(() => {
    if (handle) navigation.setOptions({ headerTitle: handle });
  }, [handle, navigation]);
}
