import { captureRef } from 'react-native-view-shot';

import type { TakePicture } from './types';

export type { PictureOptions } from './types';

export const takePicture: TakePicture = (view, { size, format = 'png' }) =>
  captureRef(view, {
    ...(size && { width: Math.round(size.width), height: Math.round(size.height) }),
    format: format === 'jpeg' ? 'jpg' : format,
    quality: 1,
    result: 'data-uri',
  });
