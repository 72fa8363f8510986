import type { Device, NativeModule } from '../Device';
import type { Props } from '../views/nodes';

const FRAME_MS = 16.7;
/** How long a spring or a decay takes; its curve is of no account here. */
const FREE_MS = 300;

type Animation = Record<string, any>;

const between = (from: any, to: any, part: number) =>
  typeof from === 'number' ? from + (to - from) * part : from;

function interpolate(
  { inputRange, outputRange, extrapolateLeft, extrapolateRight }: Animation,
  value: number,
) {
  const last = inputRange.length - 2;
  const found = inputRange.findIndex((limit: number) => limit > value);
  const index = found < 0 ? last : Math.max(0, Math.min(found - 1, last));
  const [from, to] = [inputRange[index], inputRange[index + 1]];
  let at = value;
  if (at < from && extrapolateLeft === 'clamp') at = from;
  if (at > to && extrapolateRight === 'clamp') at = to;
  return between(outputRange[index], outputRange[index + 1], to === from ? 0 : (at - from) / (to - from));
}

/** React Native's own animations: a graph of values that ends in the properties of views. */
export function createAnimatedModule({ tree, timers, tell }: Device): NativeModule {
  const nodes = new Map<number, Animation>();
  const running = new Map<number, { tag: number; timer: number; done(result: object): void }>();
  const views = new Map<number, number>();
  const listened = new Set<number>();
  const drivers: { viewTag: number; type: string; path: string[]; valueTag: number }[] = [];

  const valuesOf = (tags: number[]): number[] => tags.map(valueOf);

  function valueOf(tag: number): any {
    const node = nodes.get(tag);
    switch (node?.type) {
      case 'value':
        return (node.value ?? 0) + (node.offset ?? 0);
      case 'interpolation':
        return interpolate(node, valueOf(node.parents[0]));
      case 'addition':
        return valuesOf(node.input).reduce((a, b) => a + b);
      case 'subtraction':
        return valuesOf(node.input).reduce((a, b) => a - b);
      case 'multiplication':
        return valuesOf(node.input).reduce((a, b) => a * b);
      case 'division':
        return valuesOf(node.input).reduce((a, b) => a / b);
      case 'modulus':
        return valueOf(node.input) % node.modulus;
      case 'diffclamp':
        return Math.min(Math.max(valueOf(node.input), node.min), node.max);
      case 'transform':
        return node.transforms.map((step: Animation) => ({
          [step.property]: step.type === 'animated' ? valueOf(step.nodeTag) : step.value,
        }));
      case 'style':
        return Object.fromEntries(
          Object.entries<number>(node.style).map(([key, inner]) => [key, valueOf(inner)]),
        );
      default:
        return 0;
    }
  }

  function flush() {
    for (const [tag, viewTag] of views) {
      const family = tree.findFamily(viewTag);
      const node = nodes.get(tag);
      if (!family || !node) continue;
      const changes: Props = {};
      for (const [key, inner] of Object.entries<number>(node.props)) {
        Object.assign(changes, key === 'style' ? valueOf(inner) : { [key]: valueOf(inner) });
      }
      family.animated = { ...family.animated, ...changes };
    }
    listened.forEach((tag) => tell('onAnimatedValueUpdate', { tag, value: valueOf(tag) }));
  }

  function set(tag: number, changes: Animation) {
    Object.assign(nodes.get(tag) ?? {}, changes);
    flush();
  }

  // Events of views move values before the script hears of them.
  tree.onEvent((family, type, payload) => {
    for (const { viewTag, type: wanted, path, valueTag } of drivers) {
      if (viewTag !== family.tag || wanted !== type) continue;
      set(valueTag, { value: path.reduce((value, key) => value?.[key], payload) });
    }
  });

  return {
    startOperationBatch() {},
    finishOperationBatch() {},
    createAnimatedNode: (tag: number, config: Animation) => void nodes.set(tag, { ...config, parents: [] }),
    updateAnimatedNodeConfig: (tag: number, config: Animation) =>
      void Object.assign(nodes.get(tag) ?? {}, config),
    getValue: (tag: number, done: (value: number) => void) => done(valueOf(tag)),
    startListeningToAnimatedNodeValue: (tag: number) => void listened.add(tag),
    stopListeningToAnimatedNodeValue: (tag: number) => void listened.delete(tag),
    connectAnimatedNodes: (parent: number, child: number) => void nodes.get(child)?.parents.push(parent),
    disconnectAnimatedNodes() {},
    startAnimatingNode(id: number, tag: number, config: Animation, done: (result: object) => void) {
      // One that repeats for ever never ends.
      if (config.iterations === -1) return;
      const finish = () => {
        running.delete(id);
        if (config.toValue !== undefined) set(tag, { value: config.toValue });
        const value = nodes.get(tag)?.value;
        done({ finished: true, value });
        tell('onNativeAnimatedModuleAnimationFinished', [{ animationId: id, finished: true, value }]);
      };
      const duration = config.type === 'frames' ? config.frames.length * FRAME_MS : FREE_MS;
      running.set(id, { tag, done, timer: timers.setTimeout(finish, duration) });
    },
    stopAnimation(id: number) {
      const animation = running.get(id);
      if (!animation) return;
      timers.clearTimeout(animation.timer);
      running.delete(id);
      animation.done({ finished: false, value: nodes.get(animation.tag)?.value });
    },
    setAnimatedNodeValue: (tag: number, value: number) => set(tag, { value }),
    setAnimatedNodeOffset: (tag: number, offset: number) => set(tag, { offset }),
    flattenAnimatedNodeOffset: (tag: number) => set(tag, { value: valueOf(tag), offset: 0 }),
    extractAnimatedNodeOffset: (tag: number) => set(tag, { offset: valueOf(tag), value: 0 }),
    connectAnimatedNodeToView(tag: number, viewTag: number) {
      views.set(tag, viewTag);
      flush();
    },
    connectAnimatedNodeToShadowNodeFamily() {},
    disconnectAnimatedNodeFromView: (tag: number) => void views.delete(tag),
    restoreDefaultValues() {},
    dropAnimatedNode(tag: number) {
      nodes.delete(tag);
      views.delete(tag);
    },
    addAnimatedEventToView: (viewTag: number, eventName: string, event: Animation) =>
      void drivers.push({
        viewTag,
        type: eventName.replace(/^on/, 'top'),
        path: event.nativeEventPath,
        valueTag: event.animatedValueTag,
      }),
    removeAnimatedEventFromView(viewTag: number, eventName: string, valueTag: number) {
      const type = eventName.replace(/^on/, 'top');
      const at = drivers.findIndex(
        (one) => one.viewTag === viewTag && one.type === type && one.valueTag === valueTag,
      );
      if (at >= 0) drivers.splice(at, 1);
    },
  };
}
