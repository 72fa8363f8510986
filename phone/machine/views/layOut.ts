import {
  Direction,
  Edge,
  Errata,
  loadYoga,
  MeasureMode,
  PositionType,
  type Node as YogaNode,
} from 'yoga-layout/load';

import { measureText } from './measureText';
import { isField, isText, type Props, type View } from './nodes';
import { styleYoga } from './yogaStyle';

export const SCREEN = process.env.SMALL_PHONE ? { width: 360, height: 640 } : { width: 360, height: 800 };
export const INSETS = { top: 28, right: 0, bottom: 48, left: 0 };
/** Pixels in a point. */
export const SCALE = 3;

let yogaLibrary: Awaited<ReturnType<typeof loadYoga>>;
let config: ReturnType<typeof yogaLibrary.Config.create>;

export async function readyLayout() {
  // Yoga would fetch its own code, and Node's fetch goes on working in the background, on globals that are
  // soon gone.
  Reflect.deleteProperty(globalThis, 'fetch');
  yogaLibrary = await loadYoga();
  config = yogaLibrary.Config.create();
  // React Native's own setting, by which some views grow that don't in a browser.
  config.setErrata(Errata.All);
  // Views end between two pixels, not between two points: otherwise thin lines would vanish.
  config.setPointScaleFactor(SCALE);
}

/** Grows with its text if it may have several lines, but never beyond its `numberOfLines`. */
function fieldHeight(view: View, room: number) {
  const { props, family } = view;
  const text = family.animated?.text ?? props.text;
  const raw = { viewName: 'RCTRawText', props: { text }, children: [], family };
  const written = { ...view, props: { ...props, lineHeight: 1 }, children: text ? [raw] : view.children };
  return (props.multiline ? measureText(written, room).height : 1) * (props.fontSize ?? 14) * 1.4;
}

/** A text that wasn't redrawn is as large as it was. */
const measured = new WeakMap<View, { room: number; size: { width: number; height: number } }>();

function measureAgain(view: View, room: number) {
  const known = measured.get(view);
  if (known?.room === room) return known.size;
  const size = measureText(view, room);
  measured.set(view, { room, size });
  return size;
}

function createYoga(view: View) {
  const yoga = yogaLibrary.Node.create(config);
  styleYoga(yoga, { ...view.props, ...view.family.animated });
  if (view.viewName === 'RCTModalHostView') {
    yoga.setPositionType(PositionType.Absolute);
    yoga.setPosition(Edge.Left, 0);
    yoga.setPosition(Edge.Top, 0);
    yoga.setWidth(SCREEN.width);
    yoga.setHeight(SCREEN.height);
  }
  if (isSheet(view)) {
    const highest = Math.max(...(view.props.sheetAllowedDetents ?? [FITTED]));
    yoga.setPositionType(PositionType.Absolute);
    yoga.setWidth(SCREEN.width);
    if (highest !== FITTED) yoga.setHeight(highest * SHEET_ROOM);
  }
  if (isText(view)) {
    yoga.setMeasureFunc((width, mode) =>
      measureAgain(view, mode === MeasureMode.Undefined ? Infinity : width + 0.5),
    );
  } else if (isField(view)) {
    yoga.setMeasureFunc((width, mode) => ({
      width: mode === MeasureMode.Undefined ? 100 : width,
      height: fieldHeight(view, width),
    }));
  }
  return yoga;
}

/** A view that wasn't redrawn, nor moved by an animation, keeps its node, and with it what it has measured. */
interface Kept {
  yoga: YogaNode;
  animated?: Props;
  children: YogaNode[];
}

const isSheet = ({ viewName, props }: View) =>
  viewName === 'RNSScreen' && props.stackPresentation === 'formSheet';

/** Says that a sheet is as high as its contents. */
const FITTED = -1;
const SHEET_ROOM = SCREEN.height - INSETS.top;

/** The system lays a sheet at the bottom, and lifts it above the keyboard as far as there is room. */
function moveSheet(view: View, keyboardHeight: number) {
  const content = view.children.find(({ viewName }) => viewName === 'RNSScreenContentWrapper');
  if (!content?.layout || !view.layout) return;
  const { height } = content.layout;
  const lift = Math.min(Math.max(0, SHEET_ROOM - height), keyboardHeight) - INSETS.bottom;
  view.layout.y = Math.max(0, SCREEN.height - height) - Math.max(0, lift);
}

/** Returns what writes into each view of a root where it lies in its parent. */
export function createLayout() {
  const root = yogaLibrary.Node.create(config);
  root.setWidth(SCREEN.width);
  root.setHeight(SCREEN.height);
  let own: YogaNode[] = [];
  let kept = new Map<View, Kept>();

  function putInside(parent: YogaNode, before: YogaNode[], children: YogaNode[]) {
    if (before.length === children.length && children.every((child, index) => child === before[index]))
      return;
    before.forEach((child) => child.getParent() && parent.removeChild(child));
    children.forEach((child, index) => {
      child.getParent()?.removeChild(child);
      parent.insertChild(child, index);
    });
  }

  function toYoga(view: View, next: Map<View, Kept>): YogaNode {
    const { animated } = view.family;
    const before = kept.get(view);
    const isKept = before !== undefined && before.animated === animated;
    const yoga = isKept ? before.yoga : createYoga(view);
    const isLeaf = isText(view) || isField(view);
    const children = isLeaf ? [] : view.children.map((child) => toYoga(child, next));
    putInside(yoga, isKept ? before.children : [], children);
    next.set(view, { yoga, animated, children });
    return yoga;
  }

  function readLayout(view: View, next: Map<View, Kept>) {
    const yoga = next.get(view)?.yoga;
    if (!yoga?.hasNewLayout()) return;
    yoga.markLayoutSeen();
    const { left: x, top: y, width, height } = yoga.getComputedLayout();
    view.layout = { x, y, width, height };
    view.children.forEach((child) => readLayout(child, next));
  }

  return (views: View[], keyboardHeight: number) => {
    const next = new Map<View, Kept>();
    const children = views.map((view) => toYoga(view, next));
    putInside(root, own, children);
    own = children;
    kept.forEach(({ yoga }, view) => next.get(view)?.yoga !== yoga && yoga.free());
    kept = next;
    root.calculateLayout(SCREEN.width, SCREEN.height, Direction.LTR);
    views.forEach((view) => readLayout(view, next));
    [...next.keys()].filter(isSheet).forEach((sheet) => moveSheet(sheet, keyboardHeight));
  };
}
