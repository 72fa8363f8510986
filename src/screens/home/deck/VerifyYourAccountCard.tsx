import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { PillButton } from '#/components/buttons/PillButton';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { navigateToVerification } from '#/navigation/navigateToVerification';
import { HOME_CARD_BORDER_RADIUS } from './homeCardLayout';

/** Covers the deck until the user has proved who they are. */
export function VerifyYourAccountCard({ height }: { height: number }) {
  const { t } = useLocalization();
  const profile = useActiveProfile();
  return (
    <ObluneBlurView intensity={100} style={[styles.cover, { height }]}>
      {profile && (
        <View>
          <Avatar
            size={120}
            imageAvatarProps={{ src: profile.picture }}
            letterAvatarProps={{ text: profile.name, avatarColourMix: profile.avatarColourMix }}
          />
          <Icon name="verified" size={40} style={styles.seal} />
        </View>
      )}
      <OBText role="heading" variant="24BoldTitle" align="center">
        {t('home.cards.verifyYourAccount.title')}
      </OBText>
      <PillButton
        colorVariant="blue"
        accessibilityLabel={t('home.cards.verifyYourAccount.button')}
        onPress={() => navigateToVerification({ screen: 'GetStarted', action: 'navigate' })}
      >
        <OBText variant="14MonoButton" transform="uppercase">
          {t('home.cards.verifyYourAccount.button')}
        </OBText>
      </PillButton>
    </ObluneBlurView>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    borderRadius: HOME_CARD_BORDER_RADIUS,
    borderCurve: 'continuous',
    backgroundColor: 'rgba(24, 24, 27, 0.98)',
  },
  seal: { position: 'absolute', right: 0, bottom: 0 },
});
