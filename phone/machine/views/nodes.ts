export type Props = Record<string, any>;

export interface Layout {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What stays the same in a view while the app redraws it. */
export interface Family {
  tag: number;
  viewName: string;
  /** What the script wants back with each event. */
  instanceHandle: unknown;
  /** As it was last drawn, or null when it has gone. */
  current: View | null;
  parent: Family | null;
  /** Where it lay when the script last heard of it. */
  layout?: Layout;
  /** Properties that animations set past the script. */
  animated?: Props;
  scroll?: { x: number; y: number };
  /** Of a pager: the visible page. */
  page?: number;
}

export interface View {
  viewName: string;
  props: Props;
  children: View[];
  family: Family;
  layout?: Layout;
}

const TEXTS = new Set(['RCTText', 'RCTVirtualText', 'RCTSelectableText']);

export const isText = ({ viewName }: View) => TEXTS.has(viewName);
export const isRawText = ({ viewName }: View) => viewName === 'RCTRawText';
export const isField = ({ viewName }: View) => viewName === 'AndroidTextInput';
export const isScrollView = ({ viewName }: View | Family) => viewName.endsWith('ScrollView');

export function textOf(view: View): string {
  if (isRawText(view)) return view.props.text ?? '';
  return view.children.map(textOf).join(isText(view) ? '' : ' ');
}

export function forEachView(view: View, visit: (view: View, parent: View | null) => void, parent?: View) {
  visit(view, parent ?? null);
  view.children.forEach((child) => forEachView(child, visit, view));
}

/** As it is drawn now, with what animations have done to it. */
export const styleOf = ({ props, family }: View, key: string) => family.animated?.[key] ?? props[key];
