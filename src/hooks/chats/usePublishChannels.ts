import { useSetAtom, type PrimitiveAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

import type { ChannelsContext } from '#/states/Chat/chatAtoms';

/** Leaves the holder as it is when the list goes: the next one that shows takes its place. */
export function usePublishChannels(
  holder: PrimitiveAtom<ChannelsContext | undefined>,
  { channels, hasNextPage, reloadList }: ChannelsContext,
) {
  const publish = useSetAtom(holder);
  const tell = useEffectEvent(() => publish({ channels, hasNextPage, reloadList }));
  useEffect(() => tell(), [channels, hasNextPage]);
}
