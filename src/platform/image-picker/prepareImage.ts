import type { PickedImage, PickImageOptions } from './types';

/** The largest part of the picture's middle that has the wanted shape. */
function middle(width: number, height: number, shape: { width: number; height: number }) {
  const scale = Math.min(width / shape.width, height / shape.height);
  const cut = { width: shape.width * scale, height: shape.height * scale };
  return { x: (width - cut.width) / 2, y: (height - cut.height) / 2, ...cut };
}

/** The image service shows none wider: more would only take longer to write and to send. */
const WIDEST = 2048;

/** Cuts and compresses a chosen file as the phone's picker does. */
export async function prepareImage(
  file: Blob,
  { crop, quality = 1 }: Pick<PickImageOptions, 'crop' | 'quality'>,
): Promise<PickedImage> {
  const picture = await createImageBitmap(file);
  const part = middle(picture.width, picture.height, crop ?? picture);
  const canvas = document.createElement('canvas');
  const scale = Math.min(1, WIDEST / part.width);
  canvas.width = Math.round(part.width * scale);
  canvas.height = Math.round(part.height * scale);
  canvas
    .getContext('2d')
    ?.drawImage(picture, part.x, part.y, part.width, part.height, 0, 0, canvas.width, canvas.height);
  const result = await new Promise<Blob | null>((resolve) => {
    canvas.toBlob(resolve, 'image/jpeg', quality);
  });
  if (!result) throw new Error('The picture can’t be written');
  return { uri: URL.createObjectURL(result), mimeType: result.type, sizeBytes: result.size };
}
