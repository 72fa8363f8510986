export interface FrameSize {
  width: number;
  height: number;
}

/** The size of the phone's screen, which in a wide browser window is not the window's. */
export interface Frame {
  current(): FrameSize;
  /** Where on the phone's screen a touch lies, from its `pageX`. */
  toFrameX(pageX: number): number;
  toFrameY(pageY: number): number;
}
