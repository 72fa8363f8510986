import type { Family } from './nodes';
import type { ViewTree } from './tree';

const clamp = (value: number, most: number) => Math.max(0, Math.min(value, most));

/** Moves what a scroll view shows, and reports it as Android does. */
export function scrollTo(
  tree: ViewTree,
  family: Family,
  to: { x?: number; y?: number },
  how: { isByHand?: boolean; isAnimated?: boolean } = {},
) {
  const view = family.current;
  if (!view?.layout) return;
  const { width, height } = view.layout;
  const content = view.children[0]?.layout ?? { width: 0, height: 0 };
  const offset = {
    x: clamp(to.x ?? family.scroll?.x ?? 0, content.width - width),
    y: clamp(to.y ?? family.scroll?.y ?? 0, content.height - height),
  };
  family.scroll = offset;
  const emit = (type: string) =>
    tree.emit(family, type, {
      contentOffset: offset,
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width, height },
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      velocity: { x: 0, y: 0 },
      zoomScale: 1,
      responderIgnoreScroll: true,
    });
  if (how.isByHand) emit('topScrollBeginDrag');
  emit('topScroll');
  if (how.isByHand) emit('topScrollEndDrag');
  if (how.isByHand || how.isAnimated) {
    emit('topMomentumScrollBegin');
    emit('topMomentumScrollEnd');
  }
}
