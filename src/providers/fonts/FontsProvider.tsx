import type { PropsWithChildren } from 'react';

import { markBootTiming } from '#/core/monitoring/onceMarkers';

/** The fonts load beside the first screens; this is the moment from which texts are drawn. */
export function FontsProvider({ children }: PropsWithChildren) {
  markBootTiming('boot.fonts_loaded');
  return children;
}
