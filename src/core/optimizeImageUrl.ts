import { LoggerService } from '#/core/logger/LoggerService';
import { AppConstants } from '#/core/settings/AppConstants';

/** The widths that the image service offers. Few widths mean that one download serves many screens. */
export const IMAGE_WIDTHS = [
  16, 32, 48, 64, 96, 128, 256, 384, 512, 640, 768, 896, 1024, 1280, 1536, 1792, 2048,
];

/** Pictures are asked for at this many pixels a point. */
export const OBLUNE_IMAGE_WIDTH_MULTIPLIER = 3;

interface Options {
  uri: string;
  w: number;
  q?: number;
}

/**
 * The address of a picture through the image service. Anything else, or an address of the service itself,
 * stays as it is.
 */
export function optimizeImageUrl({ uri, w, q = 100 }: Options) {
  const serviceUrl = AppConstants.optimizedMediaBaseUrl;
  if (!uri) LoggerService.warn('[Image] A picture has no address');
  if (!serviceUrl || !/^https?:/.test(uri) || uri.startsWith(serviceUrl)) return uri;
  const width = IMAGE_WIDTHS.find((candidate) => candidate >= w) ?? IMAGE_WIDTHS.at(-1);
  return `${serviceUrl}=${encodeURIComponent(uri)}&w=${width}&q=${q}`;
}
