import { createOnceActionMarker, createOnceTimingMarker } from '#/core/monitoring/onceMarkers';

/** Only the first quiz of each run of the app is measured. */
export const markQuizPlaybackTiming = createOnceTimingMarker();
export const markQuizPlaybackAction = createOnceActionMarker();
