import { StyleSheet } from 'react-native';

import { useGetSpendableProfileBalancesQuery } from '#/api/oblune/graphql/generated';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { openInTab } from '#/navigation/openInTab';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL } from '#/theme/spacing';

const SOURCE = 'userMenu';

/** What the person can spend. A press leads to earning more, a long press to the wallet. */
export function HeaderBalanceIcon() {
  const profileId = useActiveProfileId();
  const { data } = useGetSpendableProfileBalancesQuery(
    { profileId: profileId ?? 0 },
    { enabled: profileId !== undefined },
  );
  const { credits, tastemaker } = data?.getProfileBalances ?? {};
  const total = Math.round((credits?.balance ?? 0) + (tastemaker?.balance ?? 0));

  return (
    <PressableOpacity
      accessibilityLabel={`${total} credits`}
      haptic="selection"
      hapticLongPress="impactHeavy"
      hitSlop={6}
      onPress={() => openInTab('EarnCredits', { source: SOURCE })}
      onLongPress={() => openOverTabs('Wallet', { source: SOURCE })}
      style={styles.pill}
    >
      <OBText variant="12BoldParagraph" style={styles.total}>
        {total}
      </OBText>
      <Icon name="currency" size={12} color={Color.STAR_BLUE} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: SPACING_HORIZONTAL[12],
    borderRadius: 16,
    backgroundColor: Color.WHITE_10,
  },
  total: { fontVariant: ['tabular-nums'] },
});
