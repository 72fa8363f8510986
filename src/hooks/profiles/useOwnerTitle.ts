import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { useActiveProfile } from '#/hooks/user/useUser';
import { useGetPublicProfile } from './useGetPublicProfile';

/** Puts the owner's name into the header as soon as it is known. */
export function useOwnerTitle(profileId: number) {
  const navigation = useNavigation();
  const own = useActiveProfile();
  const isOwn = own?.id === profileId;
  const { data: other } = useGetPublicProfile({ profileId: isOwn ? undefined : profileId });
  const handle = (isOwn ? own : other)?.handle;
  useLayoutEffect(() => {
    if (handle) navigation.setOptions({ headerTitle: handle });
  }, [handle, navigation]);
}
