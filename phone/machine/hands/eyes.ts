import type { Eyes, Name } from '../../Phone';
import type { Device } from '../Device';
import { isField, isText, styleOf, textOf, type View } from '../views/nodes';

const PATIENCE_MS = 8000;
const LOOK_EVERY_MS = 30;

/** Screens that let the one below shine through. */
const SEE_THROUGH = new Set(['transparentModal', 'containedTransparentModal', 'formSheet']);

function topScreens({ children }: View) {
  const screens = children.filter(({ props }) => props.activityState !== 0);
  let from = screens.length - 1;
  while (from > 0 && SEE_THROUGH.has(screens[from]!.props.stackPresentation)) from--;
  return screens.slice(Math.max(from, 0));
}

/** The children that can be seen, from below to above. */
export function visibleChildren(view: View): View[] {
  const { viewName, children, family } = view;
  if (viewName === 'RNSScreenStack' || viewName === 'RNSScreenContainer') return topScreens(view);
  if (viewName === 'RNCViewPager') return children.slice(family.page ?? 0, (family.page ?? 0) + 1);
  return children;
}

const isHidden = (view: View) =>
  styleOf(view, 'display') === 'none' ||
  view.props.importantForAccessibility === 'no-hide-descendants' ||
  view.props.accessibilityElementsHidden === true;

/** `look` may answer with false to leave out what is inside. */
function visit(view: View, look: (view: View) => boolean | void) {
  if (isHidden(view) || look(view) === false) return;
  visibleChildren(view).forEach((child) => visit(child, look));
}

export function roleOf(view: View): string | null {
  const { role, accessibilityRole, accessible } = view.props;
  return isField(view) ? 'textbox' : (role ?? accessibilityRole ?? (accessible ? 'group' : null));
}

export function nameOf(view: View) {
  const { accessibilityLabel, placeholder = '' } = view.props;
  const name = accessibilityLabel ?? (isField(view) ? placeholder : textOf(view));
  return String(name).replace(/\s+/g, ' ').trim();
}

const matches = (text: string, wanted: Name) =>
  wanted instanceof RegExp ? wanted.test(text) : text === wanted;

function describeView(view: View) {
  const role = roleOf(view);
  const { disabled, selected, checked } = view.props.accessibilityState ?? {};
  const states = Object.entries({ disabled, selected, checked }).filter(([, isSet]) => isSet);
  const state = states.length > 0 ? ` (${states.map(([name]) => name).join(', ')})` : '';
  if (role) return `${role} “${nameOf(view)}”${state}`;
  return isText(view) ? `“${textOf(view)}”` : null;
}

export interface Sight extends Eyes {
  /** Where looking begins: at the uppermost window. */
  windows(): View[];
  topModal(): View | undefined;
}

export function createEyes({ tree, timers, world, keyboard }: Device): Sight {
  const roots = () => [...tree.roots.values()].flatMap(({ children }) => children);
  const collect = <Found>(starts: View[], pick: (view: View) => Found | null, isWhole = false) => {
    const found: Found[] = [];
    const look = (view: View) => {
      const one = pick(view);
      if (one !== null) found.push(one);
      return !(isWhole && view.props.accessible);
    };
    starts.forEach((start) => visit(start, look));
    return found;
  };
  const topModal = () =>
    collect(roots(), (view) => (view.viewName === 'RCTModalHostView' ? view : null)).at(-1);
  const windows = () => {
    const modal = topModal();
    return modal ? [modal] : roots();
  };

  const eyes: Sight = {
    windows,
    topModal,
    all: (role, name) =>
      collect(windows(), (view) => {
        const isMeant =
          (!role || roleOf(view) === role) && (name === undefined || matches(nameOf(view), name));
        return isMeant ? view : null;
      }),
    texts: () => collect(windows(), (view) => (isText(view) ? textOf(view) : null)),
    describe: () => collect(windows(), describeView, true),
    hasKeyboard: keyboard.isShown,
    wait: timers.wait,
    async until(what, check, ms = PATIENCE_MS) {
      const end = timers.now() + ms;
      for (;;) {
        const result = check();
        if (result) return result;
        if (timers.now() > end) {
          const screen = eyes.describe().join('\n  ');
          throw new Error(`Not within ${ms / 1000} s: ${what}\nOn the screen:\n  ${screen}`);
        }
        if (world.crashes.length > 0) throw new Error(`The app crashed:\n${world.crashes.join('\n')}`);
        await timers.wait(LOOK_EVERY_MS);
      }
    },
    find: (role, name) => eyes.until(`${role} ${name ?? ''}`, () => eyes.all(role, name).at(-1)),
    see: (text) =>
      eyes.until(`the text ${text}`, () =>
        eyes.texts().some((one) => (text instanceof RegExp ? text.test(one) : one.includes(text))),
      ),
  };
  return eyes;
}
