import { useAtom } from 'jotai';

import { DevFlagsAtom } from '#/core/devFlags';

export function useDevFlags() {
  const [flags, setFlags] = useAtom(DevFlagsAtom);
  return { flags, setFlags };
}
