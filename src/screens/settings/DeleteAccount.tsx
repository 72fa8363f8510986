import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useDialogFocus } from '#/components/sheets/useDialogFocus';
import { OBText } from '#/components/text/OBText';
import { LoggerService } from '#/core/logger/LoggerService';
import { useTimeout } from '#/hooks/animation/useTimeout';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import { useDeleteUserProfile } from './useDeleteUserProfile';

export const DeleteAccountStages = {
  INTRO: 'intro',
  CONFIRMATION: 'confirmation',
  SUCCESS: 'success',
} as const;

type Stage = (typeof DeleteAccountStages)[keyof typeof DeleteAccountStages];

/** A double tap on the first question must not answer the second one. */
const SECOND_THOUGHT_MS = 600;
const FAREWELL_MS = 5000;

/** Asks twice before it deletes the account. */
export function DeleteAccount({ onCancel }: { onCancel(): void }) {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  const dialogRef = useDialogFocus(true);
  const { stage, isSending, isWaiting, confirm } = useDeletion();
  const isOver = stage === DeleteAccountStages.SUCCESS;

  return (
    <Animated.View entering={FadeIn.duration(200)} exiting={FadeOut.duration(150)} style={styles.layer}>
      <ObluneBlurView intensity={50} style={styles.ground}>
        <View
          ref={dialogRef}
          role="dialog"
          aria-modal
          aria-label={t(`settings.account.delete.screen.${stage}.title`)}
          tabIndex={-1}
          style={[styles.sheet, { paddingBottom: bottom }]}
        >
          <View pointerEvents="none" style={styles.texts}>
            <Icon name="redWarning" size={40} color={Color.ERROR_RED} />
            <OBText role="heading" variant="20BoldTitle" align="center">
              {t(`settings.account.delete.screen.${stage}.title`)}
            </OBText>
            <OBText variant="14BoldTitle" color={Color.WHITE_50} align="center">
              {t(`settings.account.delete.screen.${stage}.description`)}
            </OBText>
          </View>
          {isOver ? (
            <ObluneActionButton
              colorVariant="secondary"
              label={t('settings.account.delete.actions.ok')}
              onPress={onCancel}
            />
          ) : (
            <>
              <ObluneActionButton
                label={t('settings.account.delete.actions.delete')}
                labelStyle={styles.deleteLabel}
                style={styles.delete}
                isLoading={isSending}
                disabled={isWaiting}
                onPress={confirm}
              />
              <PressableOpacity disabled={isSending} disabledVisual style={styles.cancel} onPress={onCancel}>
                <OBText variant="14BoldParagraph">{t('settings.account.delete.actions.cancel')}</OBText>
              </PressableOpacity>
            </>
          )}
        </View>
      </ObluneBlurView>
    </Animated.View>
  );
}

function useDeletion() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const { deleteUserProfile } = useDeleteUserProfile();
  const { signOut } = useSignOut();
  const startTimeout = useTimeout();
  const [stage, setStage] = useState<Stage>(DeleteAccountStages.INTRO);
  const [isWaiting, setIsWaiting] = useState(false);
  const [isSending, setIsSending] = useState(false);

  const askAgain = () => {
    setStage(DeleteAccountStages.CONFIRMATION);
    setIsWaiting(true);
    startTimeout(() => setIsWaiting(false), SECOND_THOUGHT_MS);
  };

  const sayFailed = () => showToast({ title: t('common.errors.tryAgain') });

  const finish = async (isDeleted: boolean | undefined) => {
    if (isDeleted === undefined) sayFailed();
    else if (!isDeleted) setStage(DeleteAccountStages.SUCCESS);
    else {
      await signOut();
      showToast({ title: t('settings.account.delete.notifications.success') }, FAREWELL_MS);
    }
  };

  const send = async () => {
    setIsSending(true);
    try {
      await finish(await deleteUserProfile());
    } catch (error) {
      LoggerService.error('Error deleting the account', { error });
      sayFailed();
    }
    setIsSending(false);
  };

  const confirm = () => (stage === DeleteAccountStages.INTRO ? askAgain() : void send());
  return { stage, isSending, isWaiting, confirm };
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  ground: { flex: 1, backgroundColor: Color.BLACK_90 },
  sheet: { flex: 1, paddingHorizontal: SPACING_HORIZONTAL[16], outlineStyle: 'solid', outlineWidth: 0 },
  texts: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING_VERTICAL[12] },
  delete: { backgroundColor: Color.ERROR_RED },
  deleteLabel: { color: Color.WHITE_95_SOLID },
  cancel: { alignItems: 'center', paddingVertical: SPACING_VERTICAL[16] },
});
