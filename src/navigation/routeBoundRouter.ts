import {
  StackActions,
  type NavigationAction,
  type ParamListBase,
  type Router,
  type StackNavigationState,
} from '@react-navigation/native';

interface Holder {
  key?: string;
  state?: { routes: readonly Holder[] };
}

/** Whether a route is the one with this key, or has it somewhere inside. */
export const holdsRoute = (route: Holder, key: string): boolean =>
  route.key === key || !!route.state?.routes.some((inner) => holdsRoute(inner, key));

/** Actions of a stack's first screen, which are left to the stack around it. */
const handedOn = new WeakSet<object>();

/**
 * Going back only closes the screen that asks for it: a second trigger finds it gone and does nothing. By
 * default a stack closes whatever is on top.
 */
export function routeBoundRouter<
  State extends StackNavigationState<ParamListBase>,
  Action extends NavigationAction,
>(original: Router<State, Action>): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const { source, target } = action;
      const isClosing = action.type === 'GO_BACK' || action.type === 'POP';
      if (!isClosing || !source || target) return original.getStateForAction(state, action, options);

      const known = state.routes.findIndex((route) => holdsRoute(route as Holder, source));
      // What a newly opened stack holds may not be known here yet.
      const index = known === -1 && handedOn.has(action) ? state.index : known;
      if (index === -1) return state;
      if (index === 0) {
        if (state.index > 0) return state;
        handedOn.add(action);
        return null;
      }

      const pop = action.type === 'POP' ? action : StackActions.pop();
      const asking = { source: state.routes[index]?.key, target: state.key };
      return original.getStateForAction(state, { ...pop, ...asking } as Action, options);
    },
  };
}
