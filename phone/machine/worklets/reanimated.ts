import type { Family, Props } from '../views/nodes';
import type { ViewTree } from '../views/tree';
import { viewOf } from '../views/fabric';
import type { Threads } from './proxy';
import { take, type Reference } from './serializables';

/** Properties that move views when an animation changes them. */
const LAYOUT =
  /^(top|right|bottom|left|start|end|inset|margin|padding|flex|gap|rowGap|columnGap|aspectRatio|display)|(width|height)$/i;

interface Handler {
  run: Reference;
  eventName: string;
  /** The view that it listens to; -1 is any. */
  tag: number;
}

interface Options extends Threads {
  tree: ViewTree;
  now(): number;
  later(job: () => void): void;
  flags: Record<string, unknown>;
}

/** The native side of Reanimated: it writes into the views and hears their events, past the script. */
export function createReanimated({ tree, ui, onUi, now, later, flags }: Options) {
  const handlers = new Map<number, Handler>();
  let last = 0;

  function send(family: Pick<Family, 'tag'>, eventName: string, payload: object) {
    const called = [...handlers.values()].filter(
      (handler) => handler.eventName === eventName && (handler.tag === -1 || handler.tag === family.tag),
    );
    called.forEach(({ run }) =>
      later(() => onUi(() => run.read(ui)(now(), ui.copy({ ...payload, eventName })))),
    );
    return called.length;
  }
  tree.onEvent((family, type, payload) => void send(family, type.replace(/^top/, 'on'), payload));

  function update(family: Family, changes: Props) {
    const isMoving = Object.keys(changes).some(
      (key) => LAYOUT.test(key) && changes[key] !== family.animated?.[key],
    );
    family.animated = { ...family.animated, ...JSON.parse(JSON.stringify(changes)) };
    return isMoving;
  }

  return {
    /** An event that a gesture hands over. */
    send,
    /** What the UI thread finds among its globals. */
    globals: {
      _updateProps(operations: { shadowNodeWrapper: object; updates: Props }[]) {
        const moving = operations.filter(({ shadowNodeWrapper, updates }) =>
          update(viewOf(shadowNodeWrapper).family, updates),
        );
        if (moving.length > 0) tree.layOutAgain();
      },
      _dispatchCommand: (node: object, name: string, args: any[]) =>
        tree.command(viewOf(node).family, name, args),
      _measure(node: object) {
        const { family } = viewOf(node);
        if (!family.current?.layout) return null;
        const { x, y } = family.current.layout;
        const { x: pageX, y: pageY, width, height } = tree.positionOf(family);
        return ui.copy({ x, y, width, height, pageX, pageY });
      },
      _getAnimationTimestamp: now,
      _notifyAboutProgress() {},
      _notifyAboutEnd() {},
      _maybeFlushUIUpdatesQueue() {},
    },
    /** What the script calls. */
    proxy: {
      registerEventHandler(handler: unknown, eventName: string, tag: number) {
        handlers.set(++last, { run: take(handler), eventName, tag });
        return last;
      },
      unregisterEventHandler: (id: number) => void handlers.delete(id),
      getStaticFeatureFlag: (name: string) => flags[name] ?? false,
      setDynamicFeatureFlag() {},
      configureLayoutAnimationBatch() {},
      setShouldAnimateExitingForTag() {},
      setViewStyle() {},
      markNodeAsRemovable() {},
      unmarkNodeAsRemovable() {},
      registerCSSKeyframes() {},
      unregisterCSSKeyframes() {},
      applyCSSAnimations() {},
      unregisterCSSAnimations() {},
      runCSSTransition() {},
      unregisterCSSTransition() {},
      getSettledUpdates: () => [],
    },
  };
}
