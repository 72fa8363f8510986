import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';

import { PictureStage, type PictureStageHandle } from '#/components/images/PictureStage';
import { LoggerService } from '#/core/logger/LoggerService';
import { useAppClosed, useAppReopened } from '#/hooks/app-state/useAppState';
import { appState } from '#/platform/app-state';
import { useFrame } from '#/platform/frame';
import type { PictureOptions } from '#/platform/view-picture';

interface Input {
  /** What the picture shows. */
  component: ReactNode;
  /** In points; the frame's width, and what belongs to it, when not given. */
  dimensions?: { width: number; height: number };
  /** The drawing is as large as what it shows. */
  ignoreDimensionsOnPrepareImageView?: boolean;
  enabled?: boolean;
  format?: PictureOptions['format'];
}

const GENERATE_AFTER_MS = 1500;
/** Height by width. */
const ASPECT_RATIO = 1.8;
const WIDTH_IN_PIXELS = 1080;

/** A picture is a data address; some apps want only what follows its prefix. */
export const getImageBase64Bytes = (image: string) => image.slice(image.indexOf(',') + 1);

/** Makes a picture of a drawing. `PrepareImageView` holds the drawing, and has to stand somewhere out of sight. */
export function useAutomaticGenerateCanvasImage({
  component,
  dimensions,
  ignoreDimensionsOnPrepareImageView: hasOwnSize,
  enabled = true,
  format = 'png',
}: Input) {
  const frame = useFrame();
  const { width, height } = dimensions ?? { width: frame.width, height: frame.width * ASPECT_RATIO };
  const stageRef = useRef<PictureStageHandle>(null);
  const [canvasImage, setCanvasImage] = useState<string | null>(null);
  const [isGenerating, setIsGenerating] = useState(true);

  const generateCanvasImage = async () => {
    if (!enabled) return;
    setIsGenerating(true);
    try {
      const size = hasOwnSize
        ? undefined
        : { width: WIDTH_IN_PIXELS, height: (WIDTH_IN_PIXELS * height) / width };
      const picture = await stageRef.current?.take({ size, format });
      // Pictures are large: none is kept while the app is away.
      if (picture && appState.current() === 'active') setCanvasImage(picture);
    } catch (error) {
      LoggerService.info('Failed to generate canvas image from view', { error });
    }
    setIsGenerating(false);
  };

  const generateFirst = useEffectEvent(() => {
    if (appState.current() === 'active') void generateCanvasImage();
    else setIsGenerating(false);
  });
  useEffect(() => {
    if (!enabled) return;
    const timer = setTimeout(() => generateFirst(), GENERATE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [enabled]);
  useAppClosed(() => setCanvasImage(null));
  useAppReopened(() => void generateCanvasImage());

  const PrepareImageView = enabled && (
    <PictureStage ref={stageRef} size={hasOwnSize ? undefined : { width, height }}>
      {component}
    </PictureStage>
  );
  return {
    PrepareImageView,
    canvasImage: enabled ? canvasImage : null,
    isGenerating: enabled && isGenerating,
    generateCanvasImage,
  };
}
