import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

import { DOUBLE_TAP_MS } from '#/platform/gestures/useIsPastDoubleTap';

let newest = { key: '', openedAt: 0 };

export const SHEET_LISTENERS = {
  /** On a slow phone, it takes a while until what was opened can be seen, and pressed beside. */
  transitionStart({ target }: { target?: string }) {
    if (target === newest.key) newest.openedAt = Date.now();
  },
  /** What was swiped away has gone already. */
  sheetDetentChange({ data }: { data: { index: number } }) {
    if (data.index < 0) newest.openedAt = 0;
  },
};

/**
 * Android itself closes a sheet when somebody presses beside it. The second tap of a double tap must not close what the
 * first one has opened.
 */
export function steadySheets<
  State extends StackNavigationState<ParamListBase>,
  Action extends NavigationAction,
>({ getStateForAction }: Router<State, Action>): Router<State, Action>['getStateForAction'] {
  return (state, action, options) => {
    // Only the system's own closing names both.
    const isNative = action.type === 'POP' && action.target === state.key && action.source === newest.key;
    if (isNative && Date.now() - newest.openedAt < DOUBLE_TAP_MS) return state;

    const next = getStateForAction(state, action, options);
    const key = next?.routes.at(-1)?.key;
    if (key && !state.routes.some((route) => route.key === key)) newest = { key, openedAt: Date.now() };
    return next;
  };
}
