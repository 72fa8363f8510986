import type { View } from 'react-native';

export interface PictureOptions {
  /** In pixels, whatever the density of the screen. Without it the picture is as sharp as the screen. */
  size?: { width: number; height: number };
  /** A JPEG is black where the view is transparent. */
  format?: 'png' | 'jpeg';
}

/** Draws a view with everything in it, even one that is out of sight. Resolves with a data address. */
export type TakePicture = (view: View, options: PictureOptions) => Promise<string>;
