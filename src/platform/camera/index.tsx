import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';

import type { FrontCameraProps } from './types';

export type { FrontCameraHandle, FrontCameraProps } from './types';

/** What the front camera sees, mirrored. The permission has to be granted first. */
export function FrontCamera({ ref, onOpened, style }: FrontCameraProps) {
  const camera = useRef<CameraView>(null);
  const isReady = useRef(false);
  useImperativeHandle(
    ref,
    () => ({
      takePicture({ quality } = {}) {
        if (!camera.current || !isReady.current) throw new Error('The camera is not ready');
        return camera.current.takePictureAsync({ quality, base64: true });
      },
    }),
    [],
  );
  return (
    <CameraView
      ref={camera}
      facing="front"
      mode="picture"
      mirror
      onCameraReady={() => {
        isReady.current = true;
        onOpened?.();
      }}
      onMountError={onOpened}
      style={style}
    />
  );
}
