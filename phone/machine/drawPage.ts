// Draws what is on the phone's screen as a page. Glyphs are the browser's; positions, sizes and colours the
// phone's.
import { readdirSync } from 'node:fs';
import { basename, extname, join, parse, relative } from 'node:path';

import type { Device } from './Device';
import { visibleChildren } from './hands/eyes';
import { SCREEN } from './views/layOut';
import { measureText } from './views/measureText';
import { isField, isRawText, isScrollView, isText, styleOf, type Props, type View } from './views/nodes';

type Style = Record<string, string | number | null | undefined | false>;
type Layout = NonNullable<View['layout']>;

const escape = (text: unknown) => String(text).replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

const toCss = (style: Style) =>
  Object.entries(style)
    .filter(([, value]) => value !== null && value !== undefined && value !== false)
    .map(([key, value]) => `${key}:${value}`)
    .join(';');

const px = (value: unknown) => (typeof value === 'number' ? `${value}px` : (value as string | undefined));

/** Native views get their colours as numbers. */
function toColor(value: any): string | null {
  if (typeof value !== 'number') return typeof value === 'string' ? value : null;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((shift) => (value >>> shift) & 255);
  return `rgba(${red},${green},${blue},${alpha! / 255})`;
}

function toTransform(steps: unknown) {
  if (!Array.isArray(steps)) return null;
  return steps
    .flatMap((step) => Object.entries(step ?? {}))
    .map(([name, value]) => {
      if (name === 'matrix') return `matrix3d(${value})`;
      return /translate/.test(name) ? `${name}(${px(value)})` : `${name}(${value})`;
    })
    .join(' ');
}

const SIDES = ['Top', 'Right', 'Bottom', 'Left'];
const AXIS: Record<string, string> = {
  Top: 'Vertical',
  Bottom: 'Vertical',
  Left: 'Horizontal',
  Right: 'Horizontal',
};
const CORNERS = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];

const paddingOf = (props: Props) =>
  SIDES.map((side) =>
    px(props[`padding${side}`] ?? props[`padding${AXIS[side]}`] ?? props.padding ?? 0),
  ).join(' ');

function boxStyle(props: Props, { x, y, width, height }: Layout): Style {
  const borders = SIDES.map((side) => props[`border${side}Width`] ?? props.borderWidth ?? 0);
  const hasBorder = borders.some((border) => border > 0);
  return {
    position: 'absolute',
    left: px(x),
    top: px(y),
    width: px(width),
    height: px(height),
    'box-sizing': 'border-box',
    opacity: props.opacity,
    'z-index': props.zIndex,
    // On the phone it only counts among a view's own children.
    isolation: 'isolate',
    background: toColor(props.backgroundColor),
    'border-radius': CORNERS.map((corner) =>
      px(props[`border${corner}Radius`] ?? props.borderRadius ?? 0),
    ).join(' '),
    'border-style': hasBorder && 'solid',
    'border-width': hasBorder && borders.map(px).join(' '),
    'border-color':
      hasBorder &&
      SIDES.map((side) => toColor(props[`border${side}Color`] ?? props.borderColor) ?? 'transparent').join(
        ' ',
      ),
    transform: toTransform(props.transform),
  };
}

const letterStyle = (props: Props): Style => ({
  font: `${px(props.fontSize ?? 14)}/${px(props.lineHeight ?? (props.fontSize ?? 14) * 1.2)} '${props.fontFamily ?? 'sans-serif'}'`,
  color: toColor(props.color) ?? '#000',
  'letter-spacing': px(props.letterSpacing),
  'text-align': props.textAlign,
  'text-transform': props.textTransform,
  'text-decoration': props.textDecorationLine,
});

/** Room for letters that are a little wider in the browser. */
const SPARE = 2;

/** The browser's letters are a little wider or narrower; the lines are to break as on the phone all the same. */
function breakLines(view: View, { x, width, height }: Layout): Style {
  const { fontSize = 14, lineHeight = fontSize * 1.2, numberOfLines } = view.props;
  const cut = { overflow: 'hidden', 'text-overflow': 'ellipsis' };
  if (height < lineHeight * 1.5) {
    const isCut = numberOfLines === 1 && measureText(view, Infinity).width > width + 1;
    return { 'white-space': 'pre', ...(isCut && cut) };
  }
  const lines = {
    display: '-webkit-box',
    '-webkit-box-orient': 'vertical',
    '-webkit-line-clamp': numberOfLines,
  };
  return {
    'white-space': 'pre-wrap',
    left: px(x - SPARE),
    width: px(width + 2 * SPARE),
    ...(numberOfLines > 1 && { ...cut, ...lines }),
  };
}

function drawRuns(view: View, style: Props): string {
  return view.children
    .map((child) => {
      if (isRawText(child)) return escape(child.props.text ?? '');
      const own = { ...style, ...child.props };
      return `<span style="${toCss(letterStyle(own))}">${drawRuns(child, own)}</span>`;
    })
    .join('');
}

const paintOf = (value: any) => (value ? (toColor(value.payload ?? value) ?? 'currentColor') : 'none');

/** A drawing's parts, under the names that react-native-svg gives them. */
function drawShape(view: View): string {
  const { props, viewName, children } = view;
  const paint = [
    `fill="${paintOf(props.fill)}" fill-rule="${props.fillRule === 0 ? 'evenodd' : 'nonzero'}"`,
    `stroke="${paintOf(props.stroke)}" stroke-width="${props.strokeWidth ?? 1}"`,
    `fill-opacity="${props.fillOpacity ?? 1}" opacity="${styleOf(view, 'opacity') ?? 1}"`,
    props.strokeDasharray && `stroke-dasharray="${props.strokeDasharray}"`,
    props.strokeLinecap === 1 && 'stroke-linecap="round"',
  ]
    .filter(Boolean)
    .join(' ');
  if (viewName === 'RNSVGPath') return `<path d="${props.d}" ${paint}/>`;
  if (viewName === 'RNSVGCircle')
    return `<circle cx="${props.cx}" cy="${props.cy}" r="${props.r}" ${paint}/>`;
  if (viewName === 'RNSVGEllipse')
    return `<ellipse cx="${props.cx}" cy="${props.cy}" rx="${props.rx}" ry="${props.ry}" ${paint}/>`;
  if (viewName === 'RNSVGLine')
    return `<line x1="${props.x1}" y1="${props.y1}" x2="${props.x2}" y2="${props.y2}" ${paint}/>`;
  if (viewName === 'RNSVGRect') {
    const { x, y, width, height, rx } = props;
    return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${rx ?? 0}" ${paint}/>`;
  }
  const matrix = props.matrix ? ` transform="matrix(${props.matrix.join()})"` : '';
  return `<g${matrix}>${children.map(drawShape).join('')}</g>`;
}

function toGradient({ colors = [], locations, startPoint = [0.5, 0], endPoint = [0.5, 1] }: Props) {
  const angle = Math.atan2(endPoint[0] - startPoint[0], startPoint[1] - endPoint[1]);
  const stops = colors.map((color: number, index: number) =>
    locations ? `${toColor(color)} ${locations[index] * 100}%` : toColor(color),
  );
  return `linear-gradient(${angle}rad,${stops.join()})`;
}

/** Android names the app's bundled pictures after their paths, the bundler in its own way. */
const toKey = (name: string) =>
  name
    .toLowerCase()
    .replace(/^unstable_path/, '')
    .replaceAll('2f', '')
    .replace(/[^a-z0-9]/g, '');

function findOwnPictures(root: string) {
  const folder = join(root, 'src/assets');
  return new Map(
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => {
      const { dir, name } = parse(relative(root, join(folder, file)));
      return [toKey(`${dir}/${name}`), join(folder, file)];
    }),
  );
}

/** What the system puts behind a sheet. */
const DIMMED = '<div style="position:absolute;inset:0;background:#000b"></div>';

const ALIGNED: Record<string, string> = { top: 'start', bottom: 'end' };
const FITS: Record<string, string> = { stretch: 'fill', center: 'none' };
/** What the phone draws and a page can't. */
const UNDRAWN = /Lottie|Video|WebView|Camera/;

export function drawPage({ app, tree, network }: Device) {
  const own = findOwnPictures(app.root);
  const addressOf = (uri: string) => {
    const file = own.get(toKey(uri));
    return file ? `file://${file}` : network.reach(uri);
  };

  function draw(view: View): string {
    const { viewName, family, layout } = view;
    const props = { ...view.props, ...family.animated };
    if (props.display === 'none' || !layout) return '';
    const clips = /hidden|scroll/.test(props.overflow ?? '') || isScrollView(view);
    const style: Style = { ...boxStyle(props, layout), overflow: clips && 'hidden' };
    if (isText(view)) {
      const text = {
        ...style,
        ...letterStyle(props),
        ...breakLines(view, layout),
        padding: paddingOf(props),
      };
      return `<div style="${escape(toCss(text))}">${drawRuns(view, props)}</div>`;
    }
    if (isField(view)) {
      const shown = props.secureTextEntry ? (props.text ?? '').replace(/./g, '•') : props.text;
      const color = toColor(shown ? props.color : props.placeholderTextColor) ?? '#888';
      const field = {
        ...style,
        ...letterStyle(props),
        color,
        padding: paddingOf(props),
        display: 'grid',
        'align-content': ALIGNED[props.textAlignVertical] ?? 'center',
      };
      return `<div style="${escape(toCss(field))}">${escape(shown || props.placeholder || '')}</div>`;
    }
    if (viewName === 'RNSVGSvgViewAndroid') {
      const { minX = 0, minY = 0, vbWidth = layout.width, vbHeight = layout.height } = props;
      const box = `${minX} ${minY} ${vbWidth} ${vbHeight}`;
      const tinted = { ...style, color: toColor(props.color) };
      return `<svg style="${escape(toCss(tinted))}" viewBox="${box}">${view.children.map(drawShape).join('')}</svg>`;
    }
    const uri = /Image/.test(viewName) && [props.source].flat()[0]?.uri;
    if (uri) {
      const fit = props.contentFit ?? props.resizeMode ?? 'cover';
      const picture = { ...style, 'object-fit': FITS[fit] ?? fit };
      return `<img src="${escape(addressOf(uri))}" style="${escape(toCss(picture))}">`;
    }
    if (/LinearGradient/.test(viewName)) style.background = toGradient(props);
    if (UNDRAWN.test(viewName)) style.outline = '1px dashed #888';
    const isSheet = viewName === 'RNSScreen' && props.stackPresentation === 'formSheet';
    if (isSheet) {
      const radius = px(props.sheetCornerRadius ?? 0);
      Object.assign(style, { 'border-radius': `${radius} ${radius} 0 0`, overflow: 'hidden' });
    }
    const children = visibleChildren(view).map(draw).join('');
    const { x, y } = family.scroll ?? { x: 0, y: 0 };
    const inner = family.scroll
      ? `<div style="position:absolute;inset:0;transform:translate(${-x}px,${-y}px)">${children}</div>`
      : children;
    return `${isSheet ? DIMMED : ''}<div style="${escape(toCss(style))}">${inner}</div>`;
  }

  const faces = app.fonts.map(
    (file) => `@font-face{font-family:'${basename(file, extname(file))}';src:url('file://${file}')}`,
  );
  const body = toCss({
    margin: 0,
    background: '#000',
    overflow: 'hidden',
    position: 'relative',
    width: px(SCREEN.width),
    height: px(SCREEN.height),
  });
  const views = [...tree.roots.values()].flatMap(({ children }) => children).map(draw);
  return `<!doctype html><meta charset="utf-8"><style>${faces.join('')}body{${body}}</style>${views.join('')}`;
}
