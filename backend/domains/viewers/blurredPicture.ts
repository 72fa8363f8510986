import sharp from 'sharp';

import { worldState, type World } from '../../core/world';
import { findPicture, keepPicture } from '../media/uploads';

const blurred = worldState(() => new Map<string, Promise<string | null>>());

async function blur(world: World, url: string) {
  const source = findPicture(world, url);
  if (!source) return null;
  // What is lost in a few pixels of colour can't be recovered.
  const colours = await sharp(source).resize(8, 12).png().toBuffer();
  const picture = await sharp(colours).resize(240, 360, { kernel: 'cubic' }).blur(20).webp().toBuffer();
  return keepPicture(world, picture, 'webp');
}

/** A picture reduced to its colours, at an address that doesn't lead back to the sharp one. */
export function blurredPicture(world: World, url: string | null) {
  if (!url) return null;
  const pictures = blurred(world);
  const known = pictures.get(url) ?? blur(world, url);
  pictures.set(url, known);
  return known;
}
