import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface TakenPicture {
  uri: string;
  /** JPEG data. */
  base64?: string;
}

export interface FrontCameraHandle {
  /** `quality` goes from 0 to 1. Fails when the camera does. */
  takePicture(options?: { quality?: number }): Promise<TakenPicture>;
}

export interface FrontCameraProps {
  ref?: Ref<FrontCameraHandle>;
  /** Called once it can take a picture, or has failed to open: asked any sooner, Android would never answer. */
  onOpened?: () => void;
  style?: StyleProp<ViewStyle>;
}
