import type { ReactNode } from 'react';

import { HeaderFrame } from './HeaderFrame';

interface Props {
  options: {
    title?: string;
    headerTitle?: string | ((props: { children: string }) => ReactNode);
    headerLeft?: (props: object) => ReactNode;
    headerRight?: (props: object) => ReactNode;
    headerTransparent?: boolean;
  };
}

/** A stack's header whose parts the screen sets in its options; they bring their own margins. */
export function Header({ options }: Props) {
  const { title = '', headerTitle = title, headerLeft, headerRight, headerTransparent } = options;
  return (
    <HeaderFrame
      left={headerLeft?.({})}
      title={typeof headerTitle === 'function' ? headerTitle({ children: title }) : headerTitle}
      right={headerRight?.({})}
      isTransparent={headerTransparent}
    />
  );
}
