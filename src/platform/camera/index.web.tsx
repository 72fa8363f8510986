import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { testBridge } from '#/platform/test-bridge';
import { closeCamera, openCamera, takeFrame } from './cameraStream';
import type { FrontCameraProps } from './types';

export type { FrontCameraHandle, FrontCameraProps } from './types';

let isBroken = false;

testBridge.expose('breakCamera', (next: boolean) => {
  isBroken = next;
});

const filling = { width: '100%', height: '100%', objectFit: 'cover' } as const;
const mirrored = { ...filling, transform: 'scaleX(-1)' } as const;

/** What the front camera sees, mirrored; without a camera a labelled picture. */
export function FrontCamera({ ref, onOpened, style }: FrontCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [isMirrored, setIsMirrored] = useState(true);

  useEffect(() => {
    const view = video.current;
    let isGone = false;
    const opening = openCamera().then((camera) => {
      if (!view || isGone) return camera;
      view.srcObject = camera.stream;
      setIsMirrored(!camera.isTestPicture);
      return camera;
    });
    return () => {
      isGone = true;
      void opening.then(closeCamera);
    };
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      async takePicture({ quality } = {}) {
        if (isBroken || !video.current) throw new Error('The camera failed');
        return takeFrame(video.current, { quality, isMirrored });
      },
    }),
    [isMirrored],
  );

  return (
    <View style={[styles.room, style]}>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        aria-label="Front camera"
        onLoadedData={onOpened}
        style={isMirrored ? mirrored : filling}
      />
    </View>
  );
}

const styles = StyleSheet.create({ room: { overflow: 'hidden' } });
