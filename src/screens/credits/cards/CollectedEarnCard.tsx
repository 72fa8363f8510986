import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import animation from '#/assets/motion/earn_tastemaker.json';
import { PillButton } from '#/components/buttons/PillButton';
import { OBCurrency } from '#/components/credits/OBCurrency';
import { VectorAnimation } from '#/components/media/VectorAnimation';
import { OBText } from '#/components/text/OBText';
import { useBalance } from '#/hooks/credits/useBalance';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { navigateToShare } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import { EARN_CREDITS_LARGE_IMAGE_SIZE, earnCardStyles, trackCard } from './earnCard';

/** The space that the animation leaves below its pictures. */
const ROOM_BELOW = EARN_CREDITS_LARGE_IMAGE_SIZE * 0.36;

export function CollectedEarnCard() {
  const { t } = useLocalization();
  const profile = useActiveProfile();
  const { tastemakerHistoryBalance } = useBalance();

  // Where the texts need more lines, the pictures make room.
  const [footerHeight, setFooterHeight] = useState(0);
  const lift = Math.max(0, footerHeight - ROOM_BELOW);

  const shareWall = () => {
    if (!profile) return;
    navigateToShare({
      contentVariant: 'profile',
      sourceScreen: 'earn-credits',
      deeplinkGenerationData: { publicProfileId: profile.id },
      deeplinkShareData: {
        shareTitle: t('earnCredits.cards.collected.share.title', { handle: profile.handle }),
        shareDescription: t('earnCredits.cards.collected.share.description'),
        shareImage: profile.picture ?? '',
      },
    });
  };

  return (
    <View
      onTouchStart={() => trackCard('lathmark_collected')}
      style={[earnCardStyles.card, { backgroundColor: Color.NIGHT }]}
    >
      <VectorAnimation
        source={animation}
        resizeMode="cover"
        style={[StyleSheet.absoluteFill, { transform: [{ translateY: -lift }] }]}
      />
      <View style={styles.chip}>
        <OBText variant="10BoldParagraph">{t('earnCredits.cards.collected.lifetimeEarnings')}</OBText>
        <OBCurrency.Value variant="10BoldParagraph">{Math.round(tastemakerHistoryBalance)}</OBCurrency.Value>
        <OBCurrency.Symbol size={8} tintColor={Color.WHITE} />
      </View>
      <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)} style={styles.footer}>
        <OBText role="heading" variant="20BoldParagraph" color={Color.WHITE}>
          {t('earnCredits.cards.collected.title')}
        </OBText>
        <OBText variant="12RegularParagraph" color={Color.WHITE_80} align="center">
          {t('earnCredits.cards.collected.subtitle')}
        </OBText>
        <PillButton
          label={t('earnCredits.cards.collected.share.cta').toUpperCase()}
          onPress={shareWall}
          style={styles.share}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    marginTop: 16,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Color.WHITE_10,
    backgroundColor: Color.WHITE_10,
  },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 16,
    paddingHorizontal: 12,
  },
  share: { marginTop: 12 },
});
