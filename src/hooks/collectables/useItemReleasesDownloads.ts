import { useAtomValue } from 'jotai';

import { trackDownloads } from '#/services/collectables/trackDownloads';
import { TrackDownloadAtom } from '#/states/Collectables/downloadAtoms';

export const useItemReleasesDownloads = () => trackDownloads;

/** Nothing for a release that has never been downloaded. */
export const usePlayableCollectableDownloadState = ({ itemReleaseId }: { itemReleaseId: number }) => ({
  // oxlint-disable-next-line react/capitalized-calls -- it makes an atom, not an element
  downloadState: useAtomValue(TrackDownloadAtom(itemReleaseId)),
});
