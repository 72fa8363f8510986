import type { TrackItem } from '#/transformers/item/types';

/** What the review form has to know of a track. */
export const toReviewedTrack = ({ itemId, itemReleaseId, name, artistName, url, artwork }: TrackItem) => ({
  itemId,
  itemReleaseId,
  trackName: name,
  artistName,
  url,
  image: artwork,
});
