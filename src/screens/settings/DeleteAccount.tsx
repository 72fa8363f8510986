import { ScrollView, StyleSheet, View } from 'react-native';

import { useFootPadding } from '#/components/auth-form/formLayout';
import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useDialogFocus } from '#/components/sheets/useDialogFocus';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useHandleGoBack } from '#/hooks/navigation/useHandleGoBack';
import { useFrame } from '#/platform/frame';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { DeleteAccountStages, useAccountDeletion } from './useAccountDeletion';

/** Both questions start at the same place, however long they are. */
const HEAD_ROOM = 0.17;

export function DeleteAccount({ onCancel }: { onCancel(): void }) {
  const { t } = useLocalization();
  const { height } = useFrame();
  const paddingBottom = useFootPadding();
  const dialogRef = useDialogFocus(true);
  const { stage, isSending, isWaiting, confirm } = useAccountDeletion();
  const isOver = stage === DeleteAccountStages.SUCCESS;
  useHandleGoBack(() => {
    if (!isSending) onCancel();
    return true;
  });

  return (
    <Appearing style={styles.layer}>
      <ObluneBlurView intensity={50} style={styles.ground}>
        <View
          ref={dialogRef}
          role="dialog"
          aria-modal
          aria-label={t(`settings.account.delete.screen.${stage}.title`)}
          tabIndex={-1}
          style={[styles.sheet, { paddingBottom }]}
        >
          <ScrollView contentContainerStyle={[styles.texts, { paddingTop: height * HEAD_ROOM }]}>
            <Icon name="redWarning" size={40} color={Color.ERROR_RED} />
            <OBText role="heading" variant="20BoldTitle" align="center">
              {t(`settings.account.delete.screen.${stage}.title`)}
            </OBText>
            {t(`settings.account.delete.screen.${stage}.description`)
              .split(/\n\n/)
              .map((paragraph) => (
                <OBText key={paragraph} variant="14BoldTitle" color={Color.WHITE_50} align="center">
                  {paragraph}
                </OBText>
              ))}
          </ScrollView>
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
                colorVariant="danger"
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
    </Appearing>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  // The screen's own colour, so that no edge shows under the header.
  ground: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  sheet: { flex: 1, paddingHorizontal: 16, outlineStyle: 'solid', outlineWidth: 0 },
  texts: { alignItems: 'center', paddingBottom: 16, gap: 12 },
  cancel: { alignItems: 'center', paddingVertical: 16 },
});
