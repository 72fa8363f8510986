import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useDialogFocus } from '#/components/sheets/useDialogFocus';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { APPEAR, LEAVE } from '#/theme/motion';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import { DeleteAccountStages, useAccountDeletion } from './useAccountDeletion';

/** Asks twice before it deletes the account. */
export function DeleteAccount({ onCancel }: { onCancel(): void }) {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  const dialogRef = useDialogFocus(true);
  const { stage, isSending, isWaiting, confirm } = useAccountDeletion();
  const isOver = stage === DeleteAccountStages.SUCCESS;

  return (
    <Animated.View entering={APPEAR} exiting={LEAVE} style={styles.layer}>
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

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  ground: { flex: 1, backgroundColor: Color.BLACK_90 },
  sheet: { flex: 1, paddingHorizontal: SPACING_HORIZONTAL[16], outlineStyle: 'solid', outlineWidth: 0 },
  texts: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING_VERTICAL[12] },
  delete: { backgroundColor: Color.ERROR_RED },
  cancel: { alignItems: 'center', paddingVertical: SPACING_VERTICAL[16] },
});
