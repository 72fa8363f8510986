import type { ReactElement } from 'react';

import { InSight } from '#/platform/inert/InSight';
import { MainStyles } from '#/theme/layout';

/** What top tabs take as `screenLayout`: the pages beside the open one stay drawn. */
export const layoutPage = ({ children }: { children: ReactElement }) => (
  <InSight style={MainStyles.fill}>{children}</InSight>
);
