import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { LoggerService } from '#/core/logger/LoggerService';
import type { TRACK_PLAYED_CAUSE } from '#/services/analytics/AnalyticsEvent';

export type TrackPlayedCause = (typeof TRACK_PLAYED_CAUSE)[keyof typeof TRACK_PLAYED_CAUSE];

interface StreamIds {
  profileId: number;
  itemId: number;
  itemReleaseId: number;
  /** The wall that the track was played from. */
  gridId?: number;
}

interface StreamReport extends StreamIds {
  streamUrl: string;
  /** How long it was listened to, in seconds. */
  duration: number;
  endCause: TrackPlayedCause;
}

const post = (path: string, body: object) => ObluneClient.authorizedRequest<unknown>('POST', path, body);

const isId = (value: unknown) => typeof value === 'number' && value > 0;

function validateStreamReportIds(ids: StreamIds) {
  const invalidKeys = (['profileId', 'itemId', 'itemReleaseId', 'gridId'] as const).filter(
    (key) => !isId(ids[key]) && !(key === 'gridId' && ids.gridId === undefined),
  );
  return invalidKeys.length === 0 ? { isValid: true as const } : { isValid: false as const, invalidKeys };
}

const sanitizeStreamReportArgs = ({ profileId, itemId, itemReleaseId, gridId }: StreamIds) => ({
  profileId,
  itemId,
  itemReleaseId,
  gridId,
});

/** What a log may contain of a failed request: neither its headers nor its body. */
export function sanitizeRequestError(error: unknown) {
  if (typeof error !== 'object' || error === null) return { message: String(error) };
  const { status, statusCode, response, code, message } = error as Record<string, any>;
  return { status: status ?? statusCode ?? response?.status, code, message };
}

/** Listening goes on whether or not the backend hears of it. */
async function reportStream({ gridId, ...body }: StreamIds, path: string, name: string, label: string) {
  const report = gridId ? { ...body, gridId } : body;
  const args = sanitizeStreamReportArgs(report);
  const validity = validateStreamReportIds(report);
  if (!validity.isValid) {
    const { invalidKeys } = validity;
    LoggerService.warn(`[ObluneClient] ${label} report skipped: invalid ID values (must be > 0)`, {
      invalidKeys,
      args,
    });
    return;
  }
  try {
    await post(path, report);
  } catch (error) {
    LoggerService.error(`[ObluneClient] ${name}: Failed to report`, {
      error: sanitizeRequestError(error),
      args,
    });
  }
}

export const reportPlayerTrackStreamed = (report: StreamReport) =>
  reportStream(report, '/statistics/item/stream', 'PlayerTrackStreamed', 'Stream');

export const reportPlayerTrackBillableStreamed = (report: StreamIds) =>
  reportStream(report, '/statistics/item/billable-stream', 'PlayerTrackBillableStreamed', 'Billable stream');

export const trackItemShared = (body: { profileId: number; collectableItemId: number }) =>
  post('/statistics/item-shared', body);

export const trackGridShared = (body: { profileId: number; gridId: number }) =>
  post('/statistics/grid-shared', body);

export const reportProfileExternalPictureDisplay = (body: { profileId: number }) =>
  post('/profile-external-picture/record-display', body);
