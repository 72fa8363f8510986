import {
  CommonActions,
  StackActions,
  StackRouter,
  type ParamListBase,
  type StackNavigationState,
} from '@react-navigation/native';

import { showErrorToast } from '#/services/toast/systemToasts';
import { createRootRouter } from './rootRouter';
import { routeBoundRouter } from './routeBoundRouter';
import { SHEET_LISTENERS } from './steadySheets';

jest.mock('#/services/toast/systemToasts', () => ({ showErrorToast: jest.fn() }));

const options = { routeNames: ['Tabs', 'MainTabs', 'Sheet', 'Quiz'], routeParamList: {}, routeGetIdList: {} };
const original = StackRouter({});
const router = { ...original, ...routeBoundRouter(original) };

const stateOf = (...routes: { key: string; name: string; state?: object }[]) =>
  ({
    type: 'stack',
    key: 'root',
    index: routes.length - 1,
    routeNames: options.routeNames,
    routes,
    preloadedRoutes: [],
    stale: false,
  }) as unknown as StackNavigationState<ParamListBase>;

const tabs = { key: 'tabs', name: 'Tabs', state: { routes: [{ key: 'inner', name: 'Inner' }] } };
const quiz = { key: 'quiz', name: 'Quiz' };
const sheet = { key: 'sheet', name: 'Sheet' };

const press = (state: ReturnType<typeof stateOf>, action: object) =>
  (router.getStateForAction(state, action as never, options) as typeof state | null)?.routes.map(
    ({ key }) => key,
  ) ?? null;

test.each([
  ['the screen on top closes', [tabs, quiz, sheet], 'sheet', ['tabs', 'quiz']],
  ['a second trigger closes nothing more', [tabs, quiz], 'sheet', ['tabs', 'quiz']],
  ['a covered screen closes itself', [tabs, quiz, sheet], 'quiz', ['tabs', 'sheet']],
  ['the first screen hands the request on', [tabs], 'inner', null],
  ['the first screen stays while it is covered', [tabs, sheet], 'inner', ['tabs', 'sheet']],
])('%s', (_, routes, source, expected) => {
  expect(press(stateOf(...routes), { ...CommonActions.goBack(), source })).toEqual(expected);
  expect(press(stateOf(...routes), { ...StackActions.pop(), source })).toEqual(expected);
});

test('a stack closes with its first screen, even before the stack around it knows what it holds', () => {
  const back = { ...CommonActions.goBack(), source: 'question' };
  expect(press(stateOf({ key: 'question', name: 'Quiz' }), back)).toBeNull();
  expect(press(stateOf(tabs, quiz), back)).toEqual(['tabs']);
});

test('the system’s back closes whatever is on top', () => {
  expect(press(stateOf(tabs, quiz, sheet), CommonActions.goBack())).toEqual(['tabs', 'quiz']);
});

test('the root returns to the tabs instead of stacking them, and ignores a screen that isn’t built', () => {
  const root = { ...original, ...createRootRouter(new Set(['Profile']))(original) };
  const from = stateOf({ ...tabs, name: 'MainTabs' }, quiz, sheet);
  const navigate = (name: string, params?: object) =>
    root.getStateForAction(from, CommonActions.navigate(name, params), {
      ...options,
      routeNames: ['MainTabs', 'Sheet', 'Quiz'],
    });

  expect(navigate('MainTabs')?.routes.map(({ key }) => key)).toEqual(['tabs']);
  expect(navigate('NotBuilt')).toBe(from);
  expect(showErrorToast).toHaveBeenCalledTimes(1);
});

test('the second tap of a double tap leaves a sheet open, however long that took to appear; a swipe closes it', () => {
  jest.useFakeTimers();
  const root = { ...original, ...createRootRouter(new Set())(original) };
  const from = stateOf({ ...tabs, name: 'MainTabs' });
  const opened = root.getStateForAction(from, CommonActions.navigate('Sheet'), options) as typeof from;
  const { key } = opened.routes[1]!;
  const pressBeside = () =>
    root.getStateForAction(opened, { ...StackActions.pop(), source: key, target: 'root' }, options)?.routes
      .length;

  jest.advanceTimersByTime(1000);
  SHEET_LISTENERS.transitionStart({ target: key });
  jest.advanceTimersByTime(300);
  expect(pressBeside()).toBe(2);
  jest.advanceTimersByTime(300);
  expect(pressBeside()).toBe(1);

  SHEET_LISTENERS.transitionStart({ target: key });
  SHEET_LISTENERS.sheetDetentChange({ data: { index: -1 } });
  expect(pressBeside()).toBe(1);
});
