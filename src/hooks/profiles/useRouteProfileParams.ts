import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

interface ProfileParams {
  profileId: number;
  handle?: string;
}

/** Whose page this is, on whatever screen shows a profile or one of its lists. */
export function useRouteProfileParams(): ProfileParams {
  const { profileId, handle } = (useContext(NavigationRouteContext)?.params ?? {}) as ProfileParams;
  return { profileId, handle };
}
