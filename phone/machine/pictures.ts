import { randomUUID } from 'node:crypto';
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

/** One grey point, as a JPEG. */
export const PICTURE =
  '/9j/4AAQSkZJRgABAQEASABIAAD/2wBDAP//////////////////////////////////////////////////////////////////////////////////////wAALCAABAAEBAREA/8QAFAABAAAAAAAAAAAAAAAAAAAACf/EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEAAD8AVN//2Q==';

/** Writes a picture that the app can read and send, and returns its address. */
export function savePicture(storage: string, extension = 'jpg') {
  const path = join(storage, 'cache', `${randomUUID()}.${extension}`);
  writeFileSync(path, PICTURE, 'base64');
  return `${pathToFileURL(path)}`;
}
