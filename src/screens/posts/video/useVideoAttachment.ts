import { useEffect, useRef, useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Permission, useDevicePermissions } from '#/hooks/permissions/useDevicePermissions';
import { useBusy } from '#/hooks/state/useBusy';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { alert } from '#/platform/dialogs';
import { files } from '#/platform/files';
import { imagePicker, type PickedVideo } from '#/platform/image-picker';
import { videoTools } from '#/platform/video-tools';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { compressVideoForUpload } from './compressVideoForUpload';

export interface VideoAttachment extends PickedVideo {
  /** A still picture, once there is one. */
  posterUrl: string | null;
  state: 'compressing' | 'ready';
}

/** The largest video that may be sent as it was picked. */
const MAX_RAW_UPLOAD_BYTES = 100 * 1024 * 1024;

interface Options {
  onVideoPicked?(): void;
}

/** The one video of a post. It is made smaller as soon as it is picked. */
export function useVideoAttachment({ onVideoPicked }: Options) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const { doPermissionUIRequest } = useDevicePermissions();
  const [videoAttachment, setVideoAttachment] = useState<VideoAttachment | null>(null);
  const { run } = useBusy();
  const work = useRef<AbortController>(undefined);
  useEffect(() => () => work.current?.abort(), []);

  const change = (assetId: string, fields: Partial<VideoAttachment>) =>
    setVideoAttachment((current) => (current?.assetId === assetId ? { ...current, ...fields } : current));

  const removeVideo = () => {
    work.current?.abort();
    setVideoAttachment(null);
    if (videoAttachment?.state === 'ready') void files.delete(videoAttachment.uri);
  };

  async function addPoster({ assetId, uri }: PickedVideo) {
    try {
      change(assetId, { posterUrl: await videoTools.createPoster(uri) });
    } catch (error) {
      LoggerService.error('UpgradePoster: high-quality poster failed', { error });
    }
  }

  async function compressVideo(video: PickedVideo, signal: AbortSignal) {
    const { assetId, sizeBytes } = video;
    try {
      const { encodeDurationMs, ...copy } = await compressVideoForUpload(video, { signal });
      if (signal.aborted) return void files.delete(copy.uri);
      Analytics.trackEvent(AnalyticsEvent.MUSIC_FEED_VIDEO_COMPRESS_COMPLETED, {
        encode_duration_ms: encodeDurationMs,
        original_size_bytes: sizeBytes,
        compressed_size_bytes: copy.sizeBytes,
      });
      change(assetId, { ...copy, state: 'ready' });
    } catch (error) {
      if (signal.aborted) return;
      LoggerService.error('CompressVideo: on-device compression failed', { error });
      if (sizeBytes <= MAX_RAW_UPLOAD_BYTES) return change(assetId, { state: 'ready' });
      showToast({ title: t('addMusicFeedPostStack.pickMedia.compressionFailedToast') });
      setVideoAttachment((current) => (current?.assetId === assetId ? null : current));
    }
  }

  async function pick() {
    if (!(await doPermissionUIRequest(Permission.CameraRoll))) return;
    const video = await imagePicker.pickVideo();
    if (!video) return;
    onVideoPicked?.();
    removeVideo();
    work.current = new AbortController();
    setVideoAttachment({ ...video, posterUrl: null, state: 'compressing' });
    void addPoster(video);
    void compressVideo(video, work.current.signal);
  }

  async function pickOrExplain() {
    try {
      await pick();
    } catch (error) {
      LoggerService.error('PickVideo: video selection failed', { error });
      void alert({
        title: t('addMusicFeedPostStack.pickMedia.errorTitle'),
        message: t('addMusicFeedPostStack.pickMedia.errorMessage'),
      });
    }
  }

  return {
    videoAttachment,
    pickVideo: () => run(pickOrExplain),
    removeVideo,
    isVideoProcessing: videoAttachment !== null && videoAttachment.state !== 'ready',
  };
}
