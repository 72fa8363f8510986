import { useAtom, useSetAtom } from 'jotai';

import { AppLastOpenedTimestampAtom } from '#/states/AppState/appLastOpenedAtom';
import { useAppReopened } from './useAppState';

export function useAppLastOpenedTimestampAtom() {
  const [appLastOpenedTimestamp, setStored] = useAtom(AppLastOpenedTimestampAtom);
  const setAppLastOpenedTimestamp = (time: Date | string) => setStored(new Date(time).toISOString());
  return { appLastOpenedTimestamp, setAppLastOpenedTimestamp };
}

/** A cold start stores nothing: the time is that of the last return to the foreground. */
export function useSaveAppOpenedTimestamp() {
  const setStored = useSetAtom(AppLastOpenedTimestampAtom);
  useAppReopened(() => setStored(new Date().toISOString()));
}
