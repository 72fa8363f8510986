import { BottomSheetView } from '@gorhom/bottom-sheet';
import { Children, Fragment, useContext, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { useIsPastDoubleTap } from '#/platform/gestures/useIsPastDoubleTap';
import type { HapticPattern } from '#/platform/haptics';
import { Color } from '#/theme/Color';
import {
  BottomSheetModal,
  type BottomSheetModalHandle,
  type BottomSheetModalProps,
} from './BottomSheetModal';
import { SheetContext } from './SheetContext';

export type ActionSheetHandle<Data = undefined> = BottomSheetModalHandle<Data>;

type ActionSheetProps<Data> = Pick<
  BottomSheetModalProps<Data>,
  'bottomSheetRef' | 'children' | 'label' | 'closeOnBlur' | 'onClose'
>;

/** A menu of cards at the bottom of the screen, the last of which cancels. */
export function ActionSheet<Data = undefined>(props: ActionSheetProps<Data>) {
  return <BottomSheetModal {...props} handleComponent={null} backgroundStyle={styles.background} />;
}

ActionSheet.Container = function ActionSheetContainer({ children }: PropsWithChildren) {
  const { t } = useLocalization();
  const paddingBottom = useFormSheetBottomPadding();
  return (
    <BottomSheetView style={[styles.container, { paddingBottom }]}>
      {children}
      <ActionSheet.Card>
        <ActionSheet.Item label={t('common.cancel')} />
      </ActionSheet.Card>
    </BottomSheetView>
  );
};

ActionSheet.Card = function ActionSheetCard({ children }: PropsWithChildren) {
  const isReady = useIsPastDoubleTap();
  return (
    <View pointerEvents={isReady ? 'auto' : 'none'} style={styles.card}>
      {Children.toArray(children).map((child, place) => (
        <Fragment key={place}>
          {place > 0 && <View style={styles.line} />}
          {child}
        </Fragment>
      ))}
    </View>
  );
};

ActionSheet.Header = function ActionSheetHeader({ children }: PropsWithChildren) {
  return (
    <View style={styles.header}>
      {Children.toArray(children).every((child) => typeof child === 'string') ? (
        <OBText variant="12BoldParagraph" color={Color.WHITE_50} align="center">
          {children}
        </OBText>
      ) : (
        children
      )}
    </View>
  );
};

interface ActionSheetItemProps {
  label: string;
  destructive?: boolean;
  disabled?: boolean;
  haptic?: HapticPattern;
  /** The item closes the sheet, and acts once that has left the screen. */
  onPress?(): void;
  /** Acts at once, and leaves the closing to `onPress`. */
  staysOpen?: boolean;
}

ActionSheet.Item = function ActionSheetItem({
  label,
  destructive,
  disabled,
  haptic = 'selection',
  onPress,
  staysOpen,
}: ActionSheetItemProps) {
  const { close } = useContext(SheetContext);
  return (
    <PressableHighlight
      role="button"
      aria-label={label}
      disabled={disabled}
      haptic={haptic}
      onPress={() => (staysOpen ? onPress?.() : close(onPress))}
      style={[styles.item, disabled && styles.disabled]}
    >
      <OBText
        variant="16RegularParagraph"
        color={destructive ? Color.ERROR_RED_LIGHT : Color.WHITE_95_SOLID}
        align="center"
        numberOfLines={2}
      >
        {label}
      </OBText>
    </PressableHighlight>
  );
};

const styles = StyleSheet.create({
  background: { backgroundColor: Color.TRANSPARENT },
  container: { gap: 8, paddingHorizontal: 8 },
  card: {
    borderRadius: 16,
    borderCurve: 'continuous',
    overflow: 'hidden',
    backgroundColor: Color.BLACK_81_SOLID,
  },
  line: { height: 1, backgroundColor: Color.WHITE_10 },
  header: {
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 14,
  },
  item: {
    minHeight: 52,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  disabled: { opacity: 0.5 },
});
