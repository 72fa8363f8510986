import { StyleSheet, View } from 'react-native';

import type { EarnInviteFriends } from '#/api/oblune/graphql/generated';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { OBCurrency } from '#/components/credits/OBCurrency';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAutoGenerateAndShareLink } from '#/hooks/sharing/useGenerateAndShareLink';
import { useReferralContent } from '#/hooks/sharing/useReferralContent';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { Color } from '#/theme/Color';

type Props = Pick<EarnInviteFriends, 'inviteCreditAmount'> & Partial<EarnInviteFriends>;

/** What an invited friend brings, and the link to invite them with. */
export function InviteFriends({ inviteCreditAmount }: Props) {
  const { t } = useLocalization();
  const { copyLink, generatingLink } = useAutoGenerateAndShareLink(useReferralContent('earn-credits'));

  const share = async () => {
    // A failure has already been reported.
    const isCopied = await copyLink().catch(() => false);
    if (isCopied) Analytics.trackEvent(AnalyticsEvent.INVITE_FRIENDS_LINK_COPIED, { invite_source: 'link' });
  };

  return (
    <View style={styles.card}>
      <ObluneImage
        source={require('#/assets/images/invite_faces.webp')}
        contentFit="contain"
        style={styles.faces}
      />
      <OBText variant="18BoldParagraph" align="center">
        {t('earnCredits.inviteFriends.title')}
      </OBText>
      <View style={styles.reward}>
        <OBText color={Color.WHITE_80}>{t('earnCredits.inviteFriends.description1')}</OBText>
        <OBCurrency.Amount variant="14BoldParagraph">{inviteCreditAmount}</OBCurrency.Amount>
        <OBText color={Color.WHITE_80}>{t('earnCredits.inviteFriends.description2')}</OBText>
      </View>
      <ObluneMonoButton
        leadingIcon="share"
        label={t('earnCredits.inviteFriends.shareButton')}
        isLoading={generatingLink}
        onPress={() => void share()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  faces: { width: 120, height: 48, backgroundColor: Color.TRANSPARENT },
  reward: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    marginBottom: 8,
  },
});
