import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, PixelRatio, Pressable, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { useDialogFocus } from '#/components/sheets/useDialogFocus';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFocusReturn } from '#/platform/dialogs/useFocusReturn';
import { useFrame } from '#/platform/frame';
import { reportFailure } from '#/services/toast/reportFailure';
import { IsMessageMenuShownAtom, type FloatingMessageMenuData } from '#/states/Chat/messageMenuAtoms';
import { Color } from '#/theme/Color';
import { getTextHeight, MAX_FONT_SIZE_MULTIPLIER } from '#/theme/FontStyles';
import { FloatingMenuActionList } from './FloatingMenuActionList';
import { FloatingMenuReactionRow } from './FloatingMenuReactionRow';
import { LiftedMessage } from './LiftedMessage';
import {
  ACTION_ITEM_ICON_SIZE,
  ACTION_LIST_TOP_MARGIN,
  getMenuHeight,
  MENU_HORIZONTAL_MARGIN,
  MENU_VERTICAL_PADDING,
  placeMenu,
  REACTION_TOUCH_TARGET,
} from './placeMenu';

const BACKDROP_BLUR_INTENSITY = 40;
const MENU_BORDER_RADIUS = 32;
const ENTER = { duration: 200, easing: Easing.out(Easing.cubic) };
const LEAVE = { duration: 150, easing: Easing.in(Easing.cubic) };

/** With larger texts the menu is higher. */
const getItemHeight = () =>
  Math.max(
    ACTION_ITEM_ICON_SIZE,
    getTextHeight(16) * Math.min(PixelRatio.getFontScale(), MAX_FONT_SIZE_MULTIPLIER),
  );

/** A pressed reaction shows at once, before the service has answered. */
const toggle = (types: readonly string[], type?: string) =>
  type && !types.includes(type) ? [...types, type] : types.filter((one) => one !== type);

interface Props extends FloatingMessageMenuData {
  isOpen: boolean;
  onClose(): void;
  onGone(): void;
}

export function MessageMenuLayer({
  isOpen,
  onClose,
  onGone,
  pressed,
  pressPosition,
  messageActions,
  ownReactionTypes,
  handleReaction,
}: Props) {
  const { t } = useLocalization();
  const { height: screenHeight } = useFrame();
  const insets = useVerticalInsets();
  const dialogRef = useDialogFocus(true);
  useFocusReturn();
  const shown = useSharedValue(0);
  const missingHeight = handleReaction ? 0 : REACTION_TOUCH_TARGET + ACTION_LIST_TOP_MARGIN;
  const menuHeight = getMenuHeight(messageActions.length, getItemHeight()) - missingHeight;
  const { menuTop, messageTop, room } = placeMenu({
    pressY: pressPosition.pageY,
    menuHeight,
    message: pressed.frame,
    screenHeight,
    insets,
  });

  const leave = useEffectEvent(onGone);
  useEffect(() => {
    shown.set(withTiming(isOpen ? 1 : 0, isOpen ? ENTER : LEAVE));
    if (isOpen) return;
    const timer = setTimeout(() => leave(), LEAVE.duration);
    return () => clearTimeout(timer);
  }, [isOpen, shown]);
  useEffect(() => {
    AppAtomStore.set(IsMessageMenuShownAtom, true);
    return () => {
      AppAtomStore.set(IsMessageMenuShownAtom, false);
      pressed.setIsLifted(false);
    };
  }, [pressed]);

  const fade = useAnimatedStyle(() => ({ opacity: shown.get() }));

  const [waitingType, setWaitingType] = useState<string>();
  const react = async (type: string) => {
    if (waitingType) return;
    setWaitingType(type);
    try {
      await handleReaction?.(type);
      onClose();
    } catch (error) {
      // The menu stays open for another try.
      reportFailure('[Chat] A reaction failed', { error });
      setWaitingType(undefined);
    }
  };

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={t('labels.messageMenu')}
      onRequestClose={onClose}
      // Only now is there something to see in its place.
      onShow={() => pressed.setIsLifted(true)}
    >
      <View
        ref={dialogRef}
        tabIndex={-1}
        collapsable={false}
        pointerEvents={isOpen ? 'auto' : 'none'}
        style={[StyleSheet.absoluteFill, styles.dialog]}
      >
        <Animated.View style={[StyleSheet.absoluteFill, fade]}>
          <ObluneBlurView intensity={BACKDROP_BLUR_INTENSITY} style={StyleSheet.absoluteFill} />
        </Animated.View>
        <Pressable
          accessible={false}
          tabIndex={-1}
          aria-hidden
          style={StyleSheet.absoluteFill}
          onPress={onClose}
        />
        <LiftedMessage pressed={pressed} top={messageTop} room={room} shown={shown} />
        <Animated.View style={[styles.menu, { top: menuTop }, fade]}>
          {/* The dimmed texts behind it would show between its own. */}
          <View style={styles.content}>
            {handleReaction && (
              <FloatingMenuReactionRow
                isSending={waitingType !== undefined}
                ownReactionTypes={toggle(ownReactionTypes, waitingType)}
                onReaction={react}
              />
            )}
            <FloatingMenuActionList messageActions={messageActions} dismiss={onClose} />
          </View>
        </Animated.View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dialog: { outlineStyle: 'solid', outlineWidth: 0 },
  menu: {
    position: 'absolute',
    left: MENU_HORIZONTAL_MARGIN,
    right: MENU_HORIZONTAL_MARGIN,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Color.WHITE_10,
    borderRadius: MENU_BORDER_RADIUS,
    borderCurve: 'continuous',
  },
  content: {
    paddingVertical: MENU_VERTICAL_PADDING - 1,
    paddingHorizontal: 20,
    backgroundColor: Color.BLACK_86_SOLID,
  },
});
