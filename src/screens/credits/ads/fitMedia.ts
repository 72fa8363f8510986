interface Size {
  width: number;
  height: number;
}

/** The largest size of this shape that fits into the area. */
export function fitMedia({ width, height }: Size, ratio: number): Size {
  return height * ratio > width ? { width, height: width / ratio } : { width: height * ratio, height };
}
