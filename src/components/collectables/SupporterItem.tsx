import { StyleSheet, View } from 'react-native';

import { OBCurrency } from '#/components/credits/OBCurrency';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { formatSupportingSince, type Supporter } from '#/transformers/item/supporter';
import { ProfileListTile } from './ProfileListTile';

interface Props extends Pick<
  Supporter,
  'picture' | 'handle' | 'profileId' | 'avatarColourMix' | 'amountSpent' | 'supportingSince'
> {
  onPress?(): void;
  showTopSupporterBadge?: boolean;
  /** The date stands beside the name, not below it. */
  commentLayout?: boolean;
}

/** Somebody who has collected a release, and with how many credits. */
export const SupporterItem = ({
  amountSpent,
  supportingSince,
  showTopSupporterBadge,
  commentLayout = false,
  ...profile
}: Props) => {
  const since = formatSupportingSince(supportingSince);
  return (
    <ProfileListTile
      {...profile}
      date={commentLayout ? since : undefined}
      subtitle={commentLayout ? undefined : since}
      top={showTopSupporterBadge && <TopCollectorBadge />}
      trailing={<OBCurrency.Amount variant="14BoldParagraph">{amountSpent}</OBCurrency.Amount>}
    />
  );
};

function TopCollectorBadge() {
  const { t } = useLocalization();
  return (
    <View style={styles.badge}>
      <OBText variant="10MonoButton" color={Color.WHITE} transform="uppercase" numberOfLines={1}>
        {t('supporters.preview.top')}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    minWidth: 100,
    minHeight: 18,
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 4,
    paddingHorizontal: 8,
    borderRadius: 9,
    backgroundColor: Color.BLUE,
  },
});
