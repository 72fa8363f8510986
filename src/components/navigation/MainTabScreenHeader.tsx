import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { CountingAmount } from '#/components/credits/CountingAmount';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useBalance } from '#/hooks/credits/useBalance';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { navigateToProfile } from '#/navigation/navigateTo';
import { openInTab } from '#/navigation/openInTab';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';

interface Props {
  leftElement?: ReactNode;
  /** Stands before what every tab has at the right. */
  rightElement?: ReactNode;
}

/** The header of a main tab's first screen. */
export function MainTabScreenHeader({ leftElement, rightElement }: Props) {
  const { top } = useVerticalInsets();
  return (
    <View style={[styles.header, { marginTop: top }]}>
      <View style={styles.side}>
        {typeof leftElement === 'string' ? (
          <OBText role="heading" variant="24BoldTitle" numberOfLines={1}>
            {leftElement}
          </OBText>
        ) : (
          leftElement
        )}
      </View>
      <View style={styles.side}>
        {rightElement}
        <HeaderBalanceIcon />
        <PrivateProfileIcon />
      </View>
    </View>
  );
}

const SOURCE = 'userMenu';

/** What the person can spend. A press leads to earning more, a long press to the wallet. */
function HeaderBalanceIcon() {
  const { t } = useLocalization();
  const { shownBalance, refreshBalances } = useBalance();
  // Much of what people do in between pays.
  useFocusEffect(useCallback(() => void refreshBalances({ cancelRefetch: false }), [refreshBalances]));

  return (
    <PressableOpacity
      accessibilityLabel={
        shownBalance === undefined ? t('wallet.title') : t('labels.credits', { count: shownBalance })
      }
      haptic="selection"
      hapticLongPress="impactHeavy"
      hitSlop={6}
      onPress={() => openInTab('EarnCredits', { source: SOURCE })}
      onLongPress={() => openOverTabs('Wallet', { source: SOURCE })}
      style={styles.pill}
    >
      <CountingAmount amount={shownBalance} />
    </PressableOpacity>
  );
}

function PrivateProfileIcon() {
  const { t } = useLocalization();
  const profile = useActiveProfile();
  if (!profile) return null;

  const { id, handle, picture, name, avatarColourMix } = profile;
  return (
    <PressableOpacity
      accessibilityLabel={t('components.buttons.profile.label')}
      haptic="selection"
      hitSlop={6}
      onPress={() => navigateToProfile({ profileId: id, handle })}
    >
      <Avatar
        size={32}
        imageAvatarProps={{ src: picture }}
        letterAvatarProps={{ text: name, avatarColourMix }}
      />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  header: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
  },
  side: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  pill: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Color.WHITE_10,
  },
});
