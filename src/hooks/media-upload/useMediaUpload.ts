import { useState } from 'react';

import { createMediaUpload } from './mediaUpload';

/** The same three operations for the life of the screen that holds them. */
export function useMediaUpload() {
  const [upload] = useState(createMediaUpload);
  return upload;
}
