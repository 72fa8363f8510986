import * as original from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

export {
  areDimensionsEqual,
  areDimensionsNotEqual,
  roundOffPixel,
} from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

type Layout = ReturnType<typeof original.measureItemLayout>;

/**
 * In the browser, a screen below another one has no size at all. Its list would take that for rows without
 * height, draw every one of them, and ask for more.
 */
const isHidden = (view: Element) => view.getClientRects().length === 0;

/** The list's own estimate for rows that it hasn't measured. */
const UNKNOWN_ROW: Layout = { x: 0, y: 0, width: 200, height: 200 };

const sizes = new WeakMap<Element, Layout>();

function keepSize(view: Element, measure: () => Layout) {
  const known = sizes.get(view);
  if (known && isHidden(view)) return known;
  const size = measure();
  sizes.set(view, size);
  return size;
}

export const measureParentSize: typeof original.measureParentSize = (view) =>
  keepSize(view, () => original.measureParentSize(view));

export const measureFirstChildLayout: typeof original.measureFirstChildLayout = (child, parent) =>
  keepSize(child, () => original.measureFirstChildLayout(child, parent));

export const measureItemLayout: typeof original.measureItemLayout = (row, expected) =>
  isHidden(row) ? { ...(expected ?? UNKNOWN_ROW) } : original.measureItemLayout(row, expected);
