import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { AccountVerifiedAlertMethodsAtom, NO_ALERT } from '#/states/Verification/verificationAtoms';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';

/** Announces over the whole app that the account is verified, whatever screen appears beneath it. */
export function AccountVerifiedAlert() {
  const { t } = useLocalization();
  const setMethods = useSetAtom(AccountVerifiedAlertMethodsAtom);
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    const timers: ReturnType<typeof setTimeout>[] = [];
    const dismiss = () => setIsVisible(false);
    const show = (durationMs?: number) => {
      setIsVisible(true);
      if (durationMs) timers.push(setTimeout(dismiss, durationMs));
    };
    setMethods({ show, dismiss });
    return () => {
      timers.forEach(clearTimeout);
      setMethods(NO_ALERT);
    };
  }, [setMethods]);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      aria-label={t('verification.takePhoto.accountVerified')}
      visible={isVisible}
      onRequestClose={() => setIsVisible(false)}
    >
      <View style={MainStyles.fillCenter}>
        <View role="status" aria-live="polite" style={styles.box}>
          <Icon name="verified" size={80} />
          <OBText variant="18BoldParagraph" align="center">
            {t('verification.takePhoto.accountVerified')}
          </OBText>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 16,
    padding: 24,
    borderRadius: 24,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK,
  },
});
