/** What no type of React Native's covers. */
declare module 'react-native-web' {
  import type { ReactElement } from 'react';

  /** An element of the browser's own, which takes React Native's styles. */
  export function unstable_createElement(tag: string, props: object): ReactElement;
}

declare module 'react-native-web/dist/exports/Modal/ModalPortal' {
  import type { ComponentType, PropsWithChildren } from 'react';

  const ModalPortal: ComponentType<PropsWithChildren>;
  export default ModalPortal;
}
