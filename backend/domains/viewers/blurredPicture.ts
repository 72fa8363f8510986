import sharp from 'sharp';

import { findFile, MEDIA } from '../../core/files';
import { worldState, type World } from '../../core/world';
import { findUpload, keepPicture } from '../media/uploads';

const blurred = worldState(() => new Map<string, Promise<string | null>>());

async function blur(world: World, url: string) {
  const path = url.slice(`${world.origin}/files/`.length);
  const source = findUpload(world, path) ?? findFile(MEDIA, path);
  if (!source) return null;
  // What a few points of colour have lost can't be brought back.
  const colours = await sharp(source).resize(8, 12).png().toBuffer();
  const picture = await sharp(colours).resize(240, 360, { kernel: 'cubic' }).blur(20).webp().toBuffer();
  return keepPicture(world, picture, 'webp');
}

/** A picture of which only the colours are left, under an address that doesn't lead back to the clear one. */
export function blurredPicture(world: World, url: string | null) {
  if (!url) return null;
  const pictures = blurred(world);
  const known = pictures.get(url) ?? blur(world, url);
  pictures.set(url, known);
  return known;
}
