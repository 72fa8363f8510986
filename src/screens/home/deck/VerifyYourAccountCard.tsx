import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { PillButton } from '#/components/buttons/PillButton';
import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { navigateToVerification } from '#/navigation/navigateToVerification';
import { Color } from '#/theme/Color';
import { HOME_CARD_BORDER_RADIUS } from './homeCardLayout';

/** Two equal round corners on top of each other let the colour of the lower one through. */
const OVERLAP = 1;

/** Covers the deck until the user has proved who they are. */
export function VerifyYourAccountCard({ height }: { height: number }) {
  const { t } = useLocalization();
  const profile = useActiveProfile();
  return (
    <View style={[styles.cover, { height: height + 2 * OVERLAP }]}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: -OVERLAP,
    left: -OVERLAP,
    right: -OVERLAP,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    borderRadius: HOME_CARD_BORDER_RADIUS + OVERLAP,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_86_SOLID,
  },
  seal: { position: 'absolute', right: 0, bottom: 0 },
});
