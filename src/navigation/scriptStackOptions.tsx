import type {
  NativeStackHeaderProps,
  NativeStackNavigationOptions,
  NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import type { Descriptor, ParamListBase, RouteProp } from '@react-navigation/native';
import {
  CardStyleInterpolators,
  type StackNavigationOptions,
  type StackNavigationProp,
} from '@react-navigation/stack';
import { useRef, useSyncExternalStore, type PropsWithChildren } from 'react';
import { Easing, StyleSheet, View, type ViewProps } from 'react-native';

import { useInert } from '#/platform/inert';
import { laterPart } from '#/platform/loading/laterPart';

const SheetFrame = laterPart(() => import('./SheetFrame'));

export type NativeDescriptor = Descriptor<
  NativeStackNavigationOptions,
  NativeStackNavigationProp<ParamListBase>,
  RouteProp<ParamListBase>
>;
type ScriptDescriptor = Descriptor<
  StackNavigationOptions,
  StackNavigationProp<ParamListBase>,
  RouteProp<ParamListBase>
>;

const SLIDE_MS = 300;

const fromRight = {
  gestureDirection: 'horizontal',
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
} as const;
const fromBottom = {
  gestureDirection: 'vertical',
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
} as const;
const fade = {
  gestureDirection: 'vertical',
  cardStyleInterpolator: CardStyleInterpolators.forFadeFromCenter,
} as const;

/** The sheet moves itself, so its card stands still. */
const standStill = { gestureDirection: 'vertical', cardStyleInterpolator: () => ({}) } as const;

const isSheet = ({ presentation }: NativeStackNavigationOptions) =>
  presentation === 'modal' || presentation === 'formSheet';

/** The ways to appear that the app's routes name. */
function transitionOf(options: NativeStackNavigationOptions) {
  const { animation, presentation } = options;
  if (isSheet(options)) return standStill;
  if (animation === 'slide_from_bottom') return fromBottom;
  if (animation === 'fade' || presentation === 'transparentModal') return fade;
  return presentation === 'fullScreenModal' ? fromBottom : fromRight;
}

interface InReachProps extends PropsWithChildren, Pick<ViewProps, 'style'> {
  navigation: NativeStackNavigationProp<ParamListBase>;
}

/** A covered screen stays in the page, where keys could still press what nobody sees. */
function InReach({ navigation, style, children }: InReachProps) {
  const ref = useRef<View>(null);
  const isFocused = useSyncExternalStore((notify) => {
    const unsubscribe = [navigation.addListener('focus', notify), navigation.addListener('blur', notify)];
    return () => unsubscribe.forEach((stop) => stop());
  }, navigation.isFocused);
  useInert(ref, !isFocused);
  return (
    <View ref={ref} style={style}>
      {children}
    </View>
  );
}

function toScriptOptions(
  { options, navigation }: NativeDescriptor,
  isStill: boolean,
): StackNavigationOptions {
  const { header } = options;
  const duration = isStill ? 0 : (options.animationDuration ?? SLIDE_MS);
  const timing = { animation: 'timing', config: { duration, easing: Easing.out(Easing.cubic) } } as const;
  return {
    ...(options as StackNavigationOptions),
    header:
      header &&
      ((props) => (
        <InReach navigation={navigation}>{header(props as unknown as NativeStackHeaderProps)}</InReach>
      )),
    ...transitionOf(options),
    transitionSpec: { open: timing, close: timing },
    presentation:
      isSheet(options) || options.presentation === 'transparentModal' ? 'transparentModal' : 'card',
    animation: 'default',
    headerMode: 'screen',
    // On the phone, cards have no swipe to go back, and sheets handle their own.
    gestureEnabled: false,
    cardStyle: [styles.card, isSheet(options) ? undefined : options.contentStyle],
  };
}

const converted = new WeakMap<NativeDescriptor, ScriptDescriptor>();

/** The same descriptor always gives the same result, or every navigation would redraw every screen. */
export function toScriptDescriptor(descriptor: NativeDescriptor, isStill: boolean): ScriptDescriptor {
  const known = converted.get(descriptor);
  if (known) return known;

  const { options, navigation, route, render } = descriptor;
  const scriptDescriptor: ScriptDescriptor = {
    options: toScriptOptions(descriptor, isStill),
    navigation: navigation as unknown as StackNavigationProp<ParamListBase>,
    route,
    render: () => (
      <InReach navigation={navigation} style={styles.screen}>
        {isSheet(options) ? (
          <SheetFrame options={options} navigation={navigation}>
            {render()}
          </SheetFrame>
        ) : (
          render()
        )}
      </InReach>
    ),
  };
  converted.set(descriptor, scriptDescriptor);
  return scriptDescriptor;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: {
    // Otherwise a card grows with its content, and the page scrolls instead of the list.
    flex: 1,
    overflow: 'hidden',
    // A double tap would select a word, which it never does on the phone.
    userSelect: 'none',
  },
});
