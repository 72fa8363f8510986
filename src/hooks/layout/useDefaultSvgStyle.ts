import { useFrame } from '#/platform/frame';

const MARGIN = 16;

/** Fits a vector picture into the window's width, whole and in its proportions. */
export function useDefaultSvgStyle({ width, height }: { width: number; height: number }) {
  const svgWidth = useFrame().width - MARGIN;
  const scale = svgWidth / width;
  const svgHeight = height * scale;
  return { svgWidth, svgHeight, canvasStyle: { width: svgWidth, height: svgHeight }, transform: [{ scale }] };
}
