import { PullToRefresh, type PullToRefreshProps } from '#/platform/refresh';
import { Color } from '#/theme/Color';

interface ObluneRefreshControlProps extends PullToRefreshProps {
  theme?: 'dark' | 'light';
}

const TINTS = { dark: Color.WHITE, light: Color.WHITE_95_SOLID };

/** Pull to refresh; a scroll view or list takes it as its `refreshControl`. */
export const ObluneRefreshControl = ({ theme = 'dark', ...props }: ObluneRefreshControlProps) => (
  <PullToRefresh tintColor={TINTS[theme]} {...props} />
);
