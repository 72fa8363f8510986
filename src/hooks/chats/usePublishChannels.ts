import { useSetAtom, type PrimitiveAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

import type { ChannelsContext } from '#/states/Chat/chatAtoms';

/** Keeps the last value when the list unmounts; the next one to show replaces it. */
export function usePublishChannels(
  holder: PrimitiveAtom<ChannelsContext | undefined>,
  { channels, hasNextPage, reloadList }: ChannelsContext,
) {
  const publish = useSetAtom(holder);
  const tell = useEffectEvent(() => publish({ channels, hasNextPage, reloadList }));
  useEffect(() => tell(), [channels, hasNextPage]);
}
