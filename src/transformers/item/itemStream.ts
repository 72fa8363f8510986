import type { ItemStreamFragment } from '#/api/oblune/graphql/generated';
import { readEach } from '#/transformers/readEach';
import { transformTrackItem } from './transformItem';
import type { TrackItem } from './types';

/** A track that a profile has listened to. */
export interface StreamedTrack extends TrackItem {
  streamId: number;
  /** Its owner keeps it from others. */
  hidden: boolean;
  /** Only shown to people who have invited enough friends. */
  isBlurred: boolean;
  streamedAt: string | null;
}

export const transformItemStream = ({
  item,
  streamId,
  hidden,
  isBlurred,
  streamedAt,
}: ItemStreamFragment): StreamedTrack => ({
  ...transformTrackItem(item),
  // A song stands in the list once for each time that it was heard.
  hash: `stream-${streamId}`,
  streamId,
  hidden,
  isBlurred: isBlurred ?? false,
  streamedAt: streamedAt ?? null,
});

export const transformItemStreams = (streams: readonly ItemStreamFragment[]) =>
  readEach(streams, transformItemStream);
