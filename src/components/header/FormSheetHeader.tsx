import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BUTTON_COLORS } from '#/components/buttons/buttonColors';
import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { isUntold, passPerhapsMade } from '#/core/session/currentSession';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useIsShown } from '#/hooks/state/useIsShown';
import { alert } from '#/platform/dialogs';
import { hapticFeedback } from '#/platform/haptics';
import { reportFailure } from '#/services/toast/reportFailure';
import { Color, FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import { failureText } from '#/utils/failureText';

interface Props {
  title: string;
  subtitle?: string;
  /** Without it there is no save button. The sheet closes once the promise resolves. */
  onSave?(): Promise<unknown>;
  enableSave?: boolean;
  /** Also while something is being saved that began before the sheet was opened. */
  isSaving?: boolean;
  /** What has to be done before it can be saved; a press on Save says so. */
  missing?: string;
  saveText?: string;
  /** Replaces going back, for Cancel and after a save alike. */
  onCancel?(): void;
  /** Leaves the whole flow that the screen belongs to. */
  shouldPopToTop?: boolean;
  /** The title of the alert about a failed save. */
  errorMessage?: string;
  showSaveErrorAlert?: boolean;
  isOnBottomSheetModal?: boolean;
  cancelText?: string;
  /** Stands where the save button would. */
  children?: ReactNode;
}

/** The header of forms that open over the app: Cancel, what it is about, and Save. */
export function FormSheetHeader({
  title,
  subtitle,
  onSave,
  enableSave = true,
  isSaving = false,
  missing,
  saveText,
  onCancel,
  shouldPopToTop,
  errorMessage,
  showSaveErrorAlert = true,
  isOnBottomSheetModal,
  cancelText,
  children,
}: Props) {
  const { t } = useLocalization();
  const insets = useSafeAreaInsets();
  const close = useClose({ onCancel, shouldPopToTop });
  const [isSavingHere, setIsSavingHere] = useState(false);
  const isWaiting = isSavingHere || isSaving;
  const isBusy = useRef(false);
  const isShown = useIsShown();

  const offerRetry = async (error: unknown) => {
    const choice = await alert({
      title: errorMessage ?? t('common.errors.sorry'),
      message: failureText(error) ?? t('common.errors.tryAgain'),
      buttons: [
        { text: t('common.close'), style: 'destructive' },
        { text: t('common.retry'), style: 'cancel' },
      ],
    });
    if (choice === 1 && isShown()) await save();
  };

  const save = async () => {
    if (!onSave || isBusy.current) return;
    isBusy.current = true;
    setIsSavingHere(true);
    hapticFeedback('impactHeavy');
    const failure = await onSave()
      .catch(passPerhapsMade)
      .then(
        () => null,
        (error: unknown) => ({ error }),
      );
    isBusy.current = false;
    setIsSavingHere(false);
    // Somebody who has left in the meantime must not be taken back another step.
    if (!isShown()) {
      if (failure) reportFailure('[Form] It could not be saved', failure, failureText(failure.error));
      return;
    }
    if (!failure) {
      close();
      return;
    }
    if (isUntold(failure.error)) return;
    hapticFeedback('notificationError');
    if (showSaveErrorAlert) await offerRetry(failure.error);
  };

  return (
    <View style={[styles.header, !isOnBottomSheetModal && { paddingTop: 18 + insets.top }]}>
      <PressableOpacity hitSlop={TOUCH} onPress={close} style={styles.side}>
        <OBText variant="14RegularParagraph" numberOfLines={1}>
          {cancelText ?? t('common.cancel')}
        </OBText>
      </PressableOpacity>
      <View style={styles.middle}>
        {!!title && (
          <OBText role="heading" variant="16BoldParagraph" align="center" numberOfLines={2}>
            {title}
          </OBText>
        )}
        {!!subtitle && (
          <OBText variant="10RegularParagraph" color={Color.WHITE_80} align="center" numberOfLines={1}>
            {subtitle}
          </OBText>
        )}
      </View>
      {onSave ? (
        <PressableOpacity
          hitSlop={TOUCH}
          aria-busy={isWaiting}
          missing={missing}
          disabled={!enableSave || isWaiting}
          onPress={() => void save()}
          style={[styles.side, styles.right]}
        >
          {isWaiting ? (
            <ObluneActivityIndicator size="small" />
          ) : (
            <OBText
              variant="14BoldParagraph"
              color={missing && BUTTON_COLORS.incomplete.label}
              align="right"
              numberOfLines={1}
              style={!enableSave && styles.disabled}
            >
              {saveText ?? t('common.save')}
            </OBText>
          )}
        </PressableOpacity>
      ) : (
        <View style={styles.side}>{children}</View>
      )}
    </View>
  );
}

function useClose({ onCancel, shouldPopToTop }: Pick<Props, 'onCancel' | 'shouldPopToTop'>) {
  const navigation = useNavigation();
  const goBack = useGoBack();
  return () => {
    if (onCancel) return onCancel();
    if (!shouldPopToTop) return goBack();
    const flow = navigation.getParent();
    if (flow?.canGoBack()) flow.goBack();
    else navigation.dispatch(StackActions.popToTop());
  };
}

const TOUCH = { top: 12, bottom: 12, left: 16, right: 8 };

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 18,
    paddingHorizontal: 16,
    backgroundColor: FORM_SHEET_BACKGROUND_COLOR,
  },
  // With larger text, "Cancel" needs more than its share of a narrow screen. With `flex`, Android would add the two.
  side: { width: '16%', minWidth: 60, minHeight: 20, justifyContent: 'center' },
  right: { alignItems: 'flex-end' },
  middle: { flex: 1 },
  disabled: { opacity: 0.2 },
});
