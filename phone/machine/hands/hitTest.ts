import { isRawText, isText, styleOf, type View } from '../views/nodes';
import type { ViewTree } from '../views/tree';
import { visibleChildren } from './eyes';

function isInside(tree: ViewTree, view: View, x: number, y: number) {
  const at = tree.positionOf(view.family);
  const { hitSlop = 0 } = view.props;
  const slop = (side: string) => (typeof hitSlop === 'number' ? hitSlop : (hitSlop?.[side] ?? 0));
  return (
    x >= at.x - slop('left') &&
    x <= at.x + at.width + slop('right') &&
    y >= at.y - slop('top') &&
    y <= at.y + at.height + slop('bottom')
  );
}

/** From the uppermost to the lowest. */
function fromAbove(view: View) {
  return visibleChildren(view)
    .filter((child) => !isRawText(child) && child.viewName !== 'RCTModalHostView')
    .map((child, index) => ({ child, index, z: styleOf(child, 'zIndex') ?? 0 }))
    .sort((a, b) => b.z - a.z || b.index - a.index)
    .map(({ child }) => child);
}

/** The views that a finger at this point touches, from the outermost to the innermost, as Android finds them. */
export function findTouched(
  tree: ViewTree,
  view: View,
  x: number,
  y: number,
  above: View[] = [],
): View[] | null {
  const events = styleOf(view, 'pointerEvents') ?? 'auto';
  if (styleOf(view, 'display') === 'none' || events === 'none') return null;
  const isHit = isInside(tree, view, x, y);
  if (!isHit && /hidden|scroll/.test(styleOf(view, 'overflow') ?? '')) return null;
  const path = [...above, view];
  if (events !== 'box-only' && !isText(view)) {
    for (const child of fromAbove(view)) {
      const found = findTouched(tree, child, x, y, path);
      if (found) return found;
    }
  }
  return isHit && events !== 'box-none' ? path : null;
}
