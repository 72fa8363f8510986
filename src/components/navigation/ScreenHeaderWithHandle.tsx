import { ScreenHeader } from '#/components/header/ScreenHeader';
import { formatHandle } from '#/transformers/formatting/names';
import type { ComponentProps } from 'react';

interface Props extends ComponentProps<typeof ScreenHeader> {
  route: { params?: object };
}

/** The header of lists that belong to a person: it says whose they are. */
export function ScreenHeaderWithHandle({ route, options, ...props }: Props) {
  const { handle } = (route.params ?? {}) as { handle?: string };
  const { headerTitle, title } = options;
  const owner = handle ?? (typeof headerTitle === 'string' ? headerTitle : undefined);
  return (
    <ScreenHeader {...props} options={{ ...options, headerTitle: owner ? formatHandle(owner) : title }} />
  );
}
