import type { PropsWithChildren, SyntheticEvent } from 'react';
import Portal from 'react-native-web/dist/exports/Modal/ModalPortal';

/** The page's own listeners, which follow keys and fingers, still hear of it. */
const keepInside = (event: SyntheticEvent) => {
  event.isPropagationStopped = () => true;
};

/** React hands events on to whatever a layer was opened from: a tap in opened photos would press their post. */
const ModalPortal = ({ children }: PropsWithChildren) => (
  <Portal>
    <div
      role="presentation"
      onClick={keepInside}
      onContextMenu={keepInside}
      onKeyDown={keepInside}
      onMouseDown={keepInside}
      onPointerDown={keepInside}
      onTouchStart={keepInside}
      onTouchEnd={keepInside}
    >
      {children}
    </div>
  </Portal>
);

export default ModalPortal;
