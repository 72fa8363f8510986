import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { SettingsOption } from '#/components/settings/SettingsOption';
import { SettingsOptionsCard } from '#/components/settings/SettingsOptionsCard';
import { SettingsStyles } from '#/components/settings/SettingsStyles';
import { Coverable } from '#/components/sheets/Coverable';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveUser } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { DeleteAccount } from './DeleteAccount';

export function AccountScreen() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const user = useActiveUser();
  const [isDeleting, setIsDeleting] = useState(false);
  const explainMissing = () => showToast({ title: t('settings.account.missingFeature') });

  return (
    <View style={MainStyles.fill}>
      <Coverable isCovered={isDeleting}>
        <View style={SettingsStyles.container}>
          <SettingsOptionsCard>
            <SettingsOption
              label={t('settings.account.email')}
              value={user?.email}
              onPress={explainMissing}
            />
            {!user?.usedSocialLogin && (
              <SettingsOption
                label={t('settings.account.password')}
                value={t('settings.comingSoon')}
                onPress={explainMissing}
              />
            )}
          </SettingsOptionsCard>
          <View style={AccountStyles.deletion}>
            <OBText color={Color.WHITE_50} align="center">
              {t('settings.account.delete.text')}
            </OBText>
            <PressableOpacity
              aria-label={t('settings.account.delete.screen.intro.title')}
              hitSlop={12}
              onPress={() => setIsDeleting(true)}
            >
              <OBText variant="14BoldParagraph" style={AccountStyles.link}>
                {t('settings.account.delete.action')}
              </OBText>
            </PressableOpacity>
          </View>
        </View>
      </Coverable>
      {isDeleting && <DeleteAccount onCancel={() => setIsDeleting(false)} />}
    </View>
  );
}

const AccountStyles = StyleSheet.create({
  deletion: { alignItems: 'center', gap: 4, marginTop: 62, paddingHorizontal: 40 },
  link: { textDecorationLine: 'underline' },
});
