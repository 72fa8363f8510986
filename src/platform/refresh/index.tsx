import { RefreshControl } from 'react-native';

import { Color } from '#/theme/Color';
import type { PullToRefreshProps } from './types';

export type { PullToRefreshProps };

/** Pass it to a scroll view or list as its `refreshControl`. */
export const PullToRefresh = ({ tintColor = Color.WHITE, ...props }: PullToRefreshProps) => (
  <RefreshControl {...props} colors={[tintColor]} progressBackgroundColor={Color.BLACK_81_SOLID} />
);
