import {
  createNavigatorFactory,
  NavigationContainerRefContext,
  NavigationRouteContext,
  StackActions,
  StackRouter,
  useLocale,
  useNavigationBuilder,
  type EventArg,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { StackView } from '@react-navigation/stack';
import { use, useEffect, type ComponentProps } from 'react';

import { backButton } from '#/platform/back-button';
import { useReducedMotion } from '#/platform/reduced-motion';
import { AppNavigationRef } from './AppNavigationRef';
import { dropStrayTaps } from './dropStrayTaps';
import { followBrowserBack } from './followBrowserBack';
import { routeBoundRouter } from './routeBoundRouter';
import { toScriptDescriptor, type NativeDescriptor } from './scriptStackOptions';

export type StackOptions = NativeStackNavigationOptions;

type ScriptStackProps = ComponentProps<typeof StackView>;

function StackNavigator(props: NativeStackNavigatorProps) {
  const { direction } = useLocale();
  const isStill = useReducedMotion();
  const { state, describe, descriptors, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, { UNSTABLE_router: routeBoundRouter, ...props });

  useSystemStack();
  usePopToTopOnTabPress(navigation as unknown as TabbedNavigation);

  const scriptDescriptors = Object.fromEntries(
    Object.entries(descriptors).map(([key, descriptor]) => [
      key,
      toScriptDescriptor(descriptor as NativeDescriptor, isStill),
    ]),
  );
  return render(
    <StackView
      direction={direction}
      state={state}
      navigation={navigation as unknown as ScriptStackProps['navigation']}
      descriptors={scriptDescriptors}
      describe={(route, isPlaceholder) =>
        toScriptDescriptor(describe(route, isPlaceholder) as NativeDescriptor, isStill)
      }
    />,
  );
}

/** What the phone takes care of by itself is up to the app's outermost stack in the browser. */
function useSystemStack() {
  const container = use(NavigationContainerRefContext);
  const isOutermost = use(NavigationRouteContext) === undefined;
  useEffect(() => {
    // In a stack apart from the app's, such as one inside a sheet, its container handles going back.
    if (!isOutermost || !container || container !== AppNavigationRef.current) return;
    const stopButton = backButton.subscribe(() => {
      if (!container.canGoBack()) return false;
      container.goBack();
      return true;
    });
    const stopBrowser = followBrowserBack(container);
    const stopTaps = dropStrayTaps();
    return () => {
      stopButton();
      stopBrowser();
      stopTaps();
    };
  }, [container, isOutermost]);
}

interface TabbedNavigation {
  /** Only a stack inside another navigator has one. */
  addListener?(event: 'tabPress', listener: (event: EventArg<'tabPress', true>) => void): () => void;
  isFocused(): boolean;
  getState(): StackNavigationState<ParamListBase>;
  dispatch(action: object): void;
}

/** A press on the tab that is already open leads back to its first screen, as in the system's own stack. */
function usePopToTopOnTabPress(navigation: TabbedNavigation) {
  useEffect(() => {
    let frame = 0;
    const unsubscribe = navigation.addListener?.('tabPress', (event) => {
      const wasFocused = navigation.isFocused();
      // Other listeners may still prevent it.
      frame = requestAnimationFrame(() => {
        const { index, key } = navigation.getState();
        if (wasFocused && index > 0 && !event.defaultPrevented) {
          navigation.dispatch({ ...StackActions.popToTop(), target: key });
        }
      });
    });
    return () => {
      cancelAnimationFrame(frame);
      unsubscribe?.();
    };
  }, [navigation]);
}

const createNavigator = createNavigatorFactory(
  StackNavigator,
) as unknown as typeof createNativeStackNavigator;

export const createStack = <ParamList extends ParamListBase>() => createNavigator<ParamList>();
