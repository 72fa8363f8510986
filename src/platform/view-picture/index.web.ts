import { fontFiles } from '#/platform/fonts/fontFiles';
import type { TakePicture } from './types';

export type { PictureOptions } from './types';

const carried = new Map<string, Promise<string>>();

async function toDataUrl(url: string) {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`${url} answered ${answer.status}`);
  const file = await answer.blob();
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.addEventListener('load', () => resolve(String(reader.result)));
    reader.addEventListener('error', () => reject(reader.error));
    reader.readAsDataURL(file);
  });
}

/** An SVG picture can't load anything, so its files have to be embedded. */
function carry(url: string) {
  const file = carried.get(url) ?? toDataUrl(url);
  carried.set(url, file);
  file.catch(() => carried.delete(url));
  return file;
}

async function fontRules(element: Element) {
  const families = [...element.querySelectorAll('*')].map((part) => getComputedStyle(part).fontFamily);
  const used = fontFiles().filter(({ name }) => families.some((family) => family.includes(name)));
  const rules = used.map(
    async ({ name, url, descentOverride }) =>
      `@font-face{font-family:"${name}";src:url(${await carry(url)});descent-override:${descentOverride}}`,
  );
  return (await Promise.all(rules)).join('');
}

const pageRules = () =>
  [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules].map(({ cssText }) => cssText)).join('');

/** Pictures fade in when they have loaded, and those out of sight wait until they are seen. Here they are there. */
const PICTURE_RULE = 'img{opacity:1!important;animation:none!important;transition:none!important}';

/** The browser itself draws the view, inside an SVG, so that it looks as it does on the page. */
export const takePicture: TakePicture = async (view, { size, format = 'png' }) => {
  const element = view as unknown as HTMLElement;
  const { offsetWidth, offsetHeight } = element;
  const { width, height } = size ?? {
    width: offsetWidth * devicePixelRatio,
    height: offsetHeight * devicePixelRatio,
  };
  const copy = element.cloneNode(true) as HTMLElement;
  Object.assign(copy.style, { position: 'static', width: `${offsetWidth}px`, height: `${offsetHeight}px` });

  const pictures = [...copy.querySelectorAll('img')].map(async (picture) => {
    // Safari would draw the rest before it has decoded them.
    picture.decoding = 'sync';
    // A missing one leaves its place empty, as on the page.
    picture.src = await carry(picture.src).catch(() => 'data:,');
  });
  const style = document.createElement('style');
  const [fonts] = await Promise.all([fontRules(element), ...pictures]);
  style.textContent = fonts + pageRules() + PICTURE_RULE;
  copy.prepend(style);

  const image = new Image();
  const content = new XMLSerializer().serializeToString(copy);
  // Only the canvas scales it: of an SVG that does, Safari leaves the content small.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${offsetWidth}" height="${offsetHeight}"><foreignObject width="100%" height="100%">${content}</foreignObject></svg>`;
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await image.decode();

  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')?.drawImage(image, 0, 0, width, height);
  return canvas.toDataURL(`image/${format}`, 1);
};
