import { StyleSheet, View } from 'react-native';

import type { RewardType } from '#/api/oblune/graphql/generated';
import { OBCurrency } from '#/components/credits/OBCurrency';
import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChallengeReward } from '#/transformers/credits/challenge';

interface Props {
  /** A day without one counts as no credits. */
  reward: ChallengeReward | null;
  color: string;
  labelColor?: string;
}

const ICONS: Partial<Record<RewardType, 'vuviv' | 'blast'>> = { VUVIV: 'vuviv', BLAST: 'blast' };

/** What a day brings: its icon, and its name or number of credits. */
export function Reward({ reward, color, labelColor = color }: Props) {
  const { t } = useLocalization();
  const { type = 'CREDIT', quantity = 0 } = reward ?? {};
  const icon = ICONS[type];
  return (
    <>
      <View style={styles.icon}>
        {type === 'CREDIT' && <OBCurrency.Symbol size={22} tintColor={color} />}
        {icon && <Icon name={icon} size={24} color={color} />}
      </View>
      <OBText variant="18BoldParagraph" color={labelColor}>
        {icon ? t(`earnCredits.dailyRewards.item.${icon}`) : quantity}
      </OBText>
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});
