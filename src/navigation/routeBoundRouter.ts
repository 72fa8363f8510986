import {
  StackActions,
  type CommonNavigationAction,
  type ParamListBase,
  type Router,
  type StackActionType,
  type StackNavigationState,
} from '@react-navigation/native';

type StackRouter = Router<StackNavigationState<ParamListBase>, CommonNavigationAction | StackActionType>;

interface Holder {
  key?: string;
  state?: { routes: readonly Holder[] };
}

const holds = (route: Holder, key: string): boolean =>
  route.key === key || !!route.state?.routes.some((inner) => holds(inner, key));

/**
 * Going back closes the screen that asks for it and no other: a second trigger finds it gone and does nothing.
 * Left to itself a stack closes whatever is on top.
 */
export function routeBoundRouter(original: StackRouter): Partial<StackRouter> {
  return {
    getStateForAction(state, action, options) {
      const { source, target } = action;
      const isClosing = action.type === 'GO_BACK' || action.type === 'POP';
      if (!isClosing || !source || target) return original.getStateForAction(state, action, options);

      const index = state.routes.findIndex((route) => holds(route as Holder, source));
      if (index === -1) return state;
      if (index === 0) return state.index === 0 ? null : state;

      const pop = action.type === 'POP' ? action : StackActions.pop();
      const asking = state.routes[index]?.key;
      return original.getStateForAction(state, { ...pop, source: asking, target: state.key }, options);
    },
  };
}
