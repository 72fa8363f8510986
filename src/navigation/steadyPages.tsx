import type { ReactElement } from 'react';
import type { ViewStyle } from 'react-native';

import { InSight } from '#/platform/inert/InSight';
import { MainStyles } from '#/theme/layout';

const layoutPage = ({ children }: { children: ReactElement }) => (
  <InSight style={MainStyles.fill}>{children}</InSight>
);

/** What all top tabs take: the pages beside the open one stay drawn, and don't come into sight by the Tab key. */
export const STEADY_PAGES = {
  screenLayout: layoutPage,
  // Browsers would scroll to what takes the focus in a page that is still sliding out.
  style: { overflowX: 'clip', overflowY: 'clip' } as ViewStyle,
};
