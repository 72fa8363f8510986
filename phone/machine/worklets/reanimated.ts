import type { Family, Props } from '../views/nodes';
import type { ViewTree } from '../views/tree';
import { viewOf } from '../views/fabric';
import type { Threads } from './proxy';
import { take, type Reference } from './serializables';

/** Properties that move views when an animation changes them. */
const LAYOUT =
  /^(top|right|bottom|left|start|end|inset|margin|padding|flex|gap|rowGap|columnGap|aspectRatio|display)|(width|height)$/i;

/** An animation that has set nothing for so long is over. */
const SETTLED_MS = 1000;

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

  /** What animations have set, until React draws it by itself. */
  const registry = new Map<Family, { props: Props; at: number; isHandedOver?: boolean }>();

  function update(family: Family, changes: Props) {
    const isMoving = Object.keys(changes).some(
      (key) => LAYOUT.test(key) && changes[key] !== family.animated?.[key],
    );
    const props = JSON.parse(JSON.stringify(changes));
    registry.set(family, { props: { ...registry.get(family)?.props, ...props }, at: now() });
    family.animated = { ...family.animated, ...props };
    return isMoving;
  }

  /** The script hands these over to React; by the next time that has drawn them, and they are let go. */
  function takeSettled() {
    const settled: { viewTag: number; styleProps: Props }[] = [];
    for (const [family, entry] of registry) {
      const { props, at, isHandedOver } = entry;
      if (isHandedOver || !family.current) {
        registry.delete(family);
        const kept = Object.entries(family.animated ?? {}).filter(([key]) => !(key in props));
        family.animated = Object.fromEntries(kept);
      } else if (at < now() - SETTLED_MS) {
        entry.isHandedOver = true;
        settled.push({ viewTag: family.tag, styleProps: JSON.parse(JSON.stringify(props)) });
      }
    }
    return settled;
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
      getSettledUpdates: takeSettled,
    },
  };
}
