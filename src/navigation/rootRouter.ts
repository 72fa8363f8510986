import {
  CommonActions,
  type NavigationAction,
  type ParamListBase,
  type Router,
  type StackNavigationState,
} from '@react-navigation/native';

import { getOpenTab } from './openInTab';
import { reportMissingScreen } from './reportMissingScreen';
import { routeBoundRouter } from './routeBoundRouter';
import type { RootStackParamList } from './routes';
import { steadySheets } from './steadySheets';

/** The version that shows this may no longer be used, whatever a push or a link asks for. */
const LAST_ROUTE: keyof RootStackParamList = 'ControlledUpdateForce';

interface Opening {
  name: string;
  params?: object;
  pop?: boolean;
}

/**
 * The root's stack. It returns to a screen that is already open instead of stacking it again, and opens the
 * tabs' screens, which lie in nested stacks, in the tab that the person left.
 */
export const createRootRouter =
  (tabScreens: ReadonlySet<string>) =>
  <State extends StackNavigationState<ParamListBase>, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => {
    const getStateForAction = steadySheets({ ...original, ...routeBoundRouter(original) });
    return {
      getStateForAction(state, action, options) {
        if (state.routes.at(-1)?.name === LAST_ROUTE && action.type !== 'RESET') return state;
        const isNavigating = action.type === 'NAVIGATE';
        if (!isNavigating && action.type !== 'PUSH') return getStateForAction(state, action, options);

        const opening = action.payload as Opening;
        if (state.routeNames.includes(opening.name)) {
          const payload = isNavigating ? { ...opening, pop: opening.pop ?? true } : opening;
          return getStateForAction(state, { ...action, payload }, options);
        }

        const hasTabs = state.routes.some(({ name }) => name === 'MainTabs');
        if (!hasTabs || !tabScreens.has(opening.name)) {
          reportMissingScreen(opening.name);
          return state;
        }
        const inside = { screen: opening.name, params: opening.params, initial: false };
        const inTab = CommonActions.navigate(
          'MainTabs',
          { screen: getOpenTab(), params: inside },
          { pop: true },
        );
        return getStateForAction(state, inTab as unknown as Action, options);
      },
    };
  };
