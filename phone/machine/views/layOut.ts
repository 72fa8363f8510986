import {
  Direction,
  Edge,
  loadYoga,
  MeasureMode,
  PositionType,
  type Node as YogaNode,
} from 'yoga-layout/load';

import { measureText } from './measureText';
import { isField, isText, type View } from './nodes';
import { styleYoga } from './yogaStyle';

export const SCREEN = { width: 392, height: 850 };
/** Pixels in a point. */
export const SCALE = 2.75;

let yogaLibrary: Awaited<ReturnType<typeof loadYoga>>;
let config: ReturnType<typeof yogaLibrary.Config.create>;

export async function readyLayout() {
  // Yoga would fetch its own code, and Node's fetch goes on working in the background, on globals that are
  // soon gone.
  Reflect.deleteProperty(globalThis, 'fetch');
  yogaLibrary = await loadYoga();
  config = yogaLibrary.Config.create();
  // Views end between two pixels, not between two points: otherwise thin lines would vanish.
  config.setPointScaleFactor(SCALE);
}

const fieldHeight = ({ props }: View) => (props.fontSize ?? 14) * 1.4;

/** A text that wasn't redrawn is as large as it was. */
const measured = new WeakMap<View, { room: number; size: { width: number; height: number } }>();

function measureAgain(view: View, room: number) {
  const known = measured.get(view);
  if (known?.room === room) return known.size;
  const size = measureText(view, room);
  measured.set(view, { room, size });
  return size;
}

function toYoga(view: View, made: Map<View, YogaNode>) {
  const yoga = yogaLibrary.Node.create(config);
  made.set(view, yoga);
  styleYoga(yoga, { ...view.props, ...view.family.animated });
  if (view.viewName === 'RCTModalHostView') {
    yoga.setPositionType(PositionType.Absolute);
    yoga.setPosition(Edge.Left, 0);
    yoga.setPosition(Edge.Top, 0);
    yoga.setWidth(SCREEN.width);
    yoga.setHeight(SCREEN.height);
  }
  if (isText(view)) {
    yoga.setMeasureFunc((width, mode) =>
      measureAgain(view, mode === MeasureMode.Undefined ? Infinity : width + 0.5),
    );
  } else if (isField(view)) {
    yoga.setMeasureFunc((width, mode) => ({
      width: mode === MeasureMode.Undefined ? 100 : width,
      height: fieldHeight(view),
    }));
  } else view.children.forEach((child, index) => yoga.insertChild(toYoga(child, made), index));
  return yoga;
}

const isSheet = ({ viewName, props }: View) =>
  viewName === 'RNSScreen' && props.stackPresentation === 'formSheet';

/** The system lays a sheet at the bottom. */
function moveSheet(view: View) {
  const content = view.children.find(({ viewName }) => viewName === 'RNSScreenContentWrapper');
  if (content?.layout && view.layout) view.layout.y = Math.max(0, SCREEN.height - content.layout.height);
}

/** Writes into each view where it lies in its parent. */
export function layOut(children: View[]) {
  const made = new Map<View, YogaNode>();
  const root = yogaLibrary.Node.create(config);
  root.setWidth(SCREEN.width);
  root.setHeight(SCREEN.height);
  children.forEach((child, index) => root.insertChild(toYoga(child, made), index));
  root.calculateLayout(SCREEN.width, SCREEN.height, Direction.LTR);
  for (const [view, yoga] of made) {
    const { left: x, top: y, width, height } = yoga.getComputedLayout();
    view.layout = { x, y, width, height };
  }
  [...made.keys()].filter(isSheet).forEach(moveSheet);
  root.freeRecursive();
}
