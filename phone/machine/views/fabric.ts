import { stateOf, withState } from '../nativeState';
import { isField, isRawText, isText, type Family, type Props, type View } from './nodes';
import { Priority, type ViewTree } from './tree';

type Reference = object;

export function viewOf(reference: Reference): View {
  const view = stateOf(reference) as View | undefined;
  if (!view?.family) throw new Error('Expected a shadow node');
  return view;
}

const referTo = (view: View): Reference => withState({}, view);

function change(props: Props, changes: Props | null): Props {
  const next = { ...props, ...changes };
  for (const key of Object.keys(changes ?? {})) if (changes![key] === null) delete next[key];
  return next;
}

const copy = (reference: Reference, changes: Partial<View> = {}) => {
  const view = viewOf(reference);
  return referTo({ ...view, children: [...view.children], layout: undefined, ...changes });
};

/** React Native's renderer, as the script calls it. */
export function createFabric(
  tree: ViewTree,
  onFault: (message: string) => void,
  onProps: (viewName: string, props: Props) => void,
) {
  const rectangleOf = (reference: Reference) => {
    const { family } = viewOf(reference);
    if (!family.current) return [0, 0, 0, 0];
    const { x, y, width, height } = tree.positionOf(family);
    return [x, y, width, height];
  };

  const changeProps = (view: View, changes: Props) => {
    onProps(view.viewName, changes);
    // It replaces what was typed.
    if (isField(view) && 'text' in changes)
      view.family.animated = { ...view.family.animated, text: changes.text };
    return change(view.props, changes);
  };

  return {
    createNode(tag: number, viewName: string, _rootTag: number, props: Props, instanceHandle: unknown) {
      onProps(viewName, props);
      const family: Family = { tag, viewName, instanceHandle, current: null, parent: null };
      return referTo({ viewName, props: change({}, props), children: [], family });
    },
    cloneNode: (node: Reference) => copy(node),
    cloneNodeWithNewChildren: (node: Reference) => copy(node, { children: [] }),
    cloneNodeWithNewProps: (node: Reference, props: Props) =>
      copy(node, { props: changeProps(viewOf(node), props) }),
    cloneNodeWithNewChildrenAndProps: (node: Reference, props: Props) =>
      copy(node, { children: [], props: changeProps(viewOf(node), props) }),
    createChildSet: () => [],
    appendChild(parent: Reference, child: Reference) {
      const [above, view] = [viewOf(parent), viewOf(child)];
      if (isRawText(view) && !isText(above))
        onFault(`Text outside of a <Text>: “${view.props.text}” in ${above.viewName}`);
      above.children.push(view);
      return parent;
    },
    appendChildToSet: (set: Reference[], child: Reference) => void set.push(child),
    completeRoot: (rootTag: number, set: Reference[]) => tree.commit(rootTag, set.map(viewOf)),
    registerEventHandler: tree.connect,
    measure(node: Reference, done: (...numbers: number[]) => void) {
      const { current } = viewOf(node).family;
      if (!current?.layout) return;
      const [x, y, width, height] = rectangleOf(node) as [number, number, number, number];
      done(current.layout.x, current.layout.y, width, height, x, y);
    },
    measureInWindow(node: Reference, done: (...numbers: number[]) => void) {
      if (viewOf(node).family.current) done(...rectangleOf(node));
    },
    measureLayout(
      node: Reference,
      relative: Reference,
      onFail: () => void,
      done: (...numbers: number[]) => void,
    ) {
      const [{ family }, { family: from }] = [viewOf(node), viewOf(relative)];
      if (!family.current || !from.current) return onFail();
      const [a, b] = [family, from].map((one) => tree.positionOf(one, { withScroll: false })) as any;
      done(a.x - b.x, a.y - b.y, a.width, a.height);
    },
    getBoundingClientRect: rectangleOf,
    findShadowNodeByTag_DEPRECATED(tag: number) {
      const family = tree.findFamily(tag);
      return family?.current ? referTo(family.current) : null;
    },
    setNativeProps(node: Reference, props: Props) {
      const { family } = viewOf(node);
      family.animated = { ...family.animated, ...props };
    },
    dispatchCommand: (node: Reference, name: string, args: any[]) =>
      tree.command(viewOf(node).family, name, args),
    setIsJSResponder() {},
    unstable_DefaultEventPriority: Priority.default,
    unstable_DiscreteEventPriority: Priority.discrete,
    unstable_ContinuousEventPriority: Priority.continuous,
    unstable_IdleEventPriority: Priority.idle,
    unstable_getCurrentEventPriority: tree.priority,
  };
}

/** The same things by their names in the document, which newer parts of React Native ask for. */
export function createDocument(fabric: ReturnType<typeof createFabric>) {
  const sizeOf = (node: Reference) => fabric.getBoundingClientRect(node).slice(2);
  return {
    measure: fabric.measure,
    measureInWindow: fabric.measureInWindow,
    measureLayout: fabric.measureLayout,
    getBoundingClientRect: fabric.getBoundingClientRect,
    getInnerSize: sizeOf,
    getScrollSize: sizeOf,
    linkRootNode: () => null,
    setNativeProps: fabric.setNativeProps,
  };
}
