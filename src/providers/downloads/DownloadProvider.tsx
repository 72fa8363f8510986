import { useAtom, useAtomValue } from 'jotai';
import { useEffect, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { files } from '#/platform/files';
import { trackDownloads } from '#/services/collectables/trackDownloads';
import {
  HasMigratedToItemReleaseDownloadsAtom,
  PendingContentDownloadsAtom,
} from '#/states/Collectables/downloadAtoms';

async function clearOldDownloads() {
  try {
    await files.delete(files.documentFile('tracks'));
  } catch (error) {
    LoggerService.error('Failed to cleanup legacy collectable downloads', { error });
  }
}

/** Downloads the tracks that are marked for it. */
export function DownloadProvider({ children }: PropsWithChildren) {
  const profileId = useActiveProfileId();
  const { isOfflineMode } = useOfflineMode();
  const pending = useAtomValue(PendingContentDownloadsAtom);
  const [hasMigrated, setHasMigrated] = useAtom(HasMigratedToItemReleaseDownloadsAtom);

  useEffect(() => trackDownloads.resumeDownloads(), []);

  useEffect(() => {
    if (!hasMigrated) void clearOldDownloads().then(() => setHasMigrated(true));
  }, [hasMigrated, setHasMigrated]);

  useEffect(() => {
    if (hasMigrated) trackDownloads.fetchPending();
  }, [hasMigrated, profileId, isOfflineMode, pending]);

  return children;
}
