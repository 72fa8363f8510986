import type { Timers } from '../timers';
import type { Family } from './nodes';
import type { ViewTree } from './tree';

const TRANSITION_MS = 250;

/** A screen of the native stack tells when it comes and when it goes. */
export function followScreens(tree: ViewTree, timers: Timers) {
  const tops = new Map<Family, Family | undefined>();
  tree.onMounted((_mounted, present) => {
    for (const stack of present) {
      if (stack.viewName !== 'RNSScreenStack') continue;
      const screens = stack.current!.children.filter(({ viewName }) => viewName === 'RNSScreen');
      const top = screens.at(-1)?.family;
      const before = tops.get(stack);
      if (top === before) continue;
      tops.set(stack, top);
      const emit = (family: Family | undefined, type: string) => family?.current && tree.emit(family, type);
      emit(before, 'topWillDisappear');
      emit(top, 'topWillAppear');
      timers.setTimeout(() => {
        emit(before, 'topDisappear');
        emit(top, 'topAppear');
        emit(stack, 'topFinishTransitioning');
      }, TRANSITION_MS);
    }
  });
}
