import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import type { TextVariant } from '#/theme/FontStyles';
import { SPACING_HORIZONTAL } from '#/theme/spacing';

const ICON_SIZE = 10;
const TIER_COLOURS: Record<string, string> = { green: '#26FF63', yellow: '#CF0' };

const useMessageBadgeColor = (tier?: string) => TIER_COLOURS[tier ?? ''] ?? '#00E5FF';

interface Props {
  count?: number | string | null;
  backgroundColor?: string;
  textColor?: string;
  textVariant?: TextVariant;
  gap?: keyof typeof SPACING_HORIZONTAL;
  renderIcon?(size: number): ReactNode;
}

function ChannelMessageBadge({
  count,
  backgroundColor,
  textColor = Color.BLACK_90_SOLID,
  textVariant = '13BoldTitle',
  gap = 2,
  renderIcon,
}: Props) {
  if (!count) return null;
  return (
    <View
      style={[
        styles.badge,
        { backgroundColor, columnGap: SPACING_HORIZONTAL[gap] },
        !!backgroundColor && styles.pill,
      ]}
    >
      {renderIcon?.(ICON_SIZE)}
      <OBText variant={textVariant} color={textColor}>
        {String(count)}
      </OBText>
    </View>
  );
}

export const ChannelMessageBadgeStreak = ({ count = 0 }: { count?: number }) =>
  count > 1 && <ChannelMessageBadge count={`· ${count}🔥`} textColor={Color.WHITE_50} />;

export function ChannelMessageBadgeSupported({ count, tier }: { count: number; tier: string }) {
  const backgroundColor = useMessageBadgeColor(tier);
  return (
    <ChannelMessageBadge
      count={count}
      backgroundColor={backgroundColor}
      textVariant="11BoldTitle"
      gap={4}
      renderIcon={(size) => <Icon name="chatBadgeSupported" size={size} color={Color.BLACK_90_SOLID} />}
    />
  );
}

function ModBadge() {
  const { t } = useLocalization();
  return (
    <View style={styles.mod}>
      <OBText variant="10BoldParagraph" color={Color.BLUE_LIGHT} transform="uppercase">
        {t('adminBadges.mod')}
      </OBText>
    </View>
  );
}

export function TeamBadge() {
  const { t } = useLocalization();
  return (
    <View role="img" aria-label={t('labels.team')} style={styles.team}>
      <Icon name="obluneWordmark" width={30} height={8} color={Color.WHITE} />
    </View>
  );
}

interface Roles {
  isGlobalAdmin: boolean;
  isChannelModerator: boolean;
}

export function RoleBadge({ isGlobalAdmin, isChannelModerator }: Roles) {
  if (isGlobalAdmin) return <TeamBadge />;
  return isChannelModerator ? <ModBadge /> : null;
}

const styles = StyleSheet.create({
  badge: {
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 16,
    borderCurve: 'continuous',
  },
  pill: { paddingHorizontal: 6 },
  mod: {
    height: 16,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: '#006BFF4D',
  },
  team: {
    height: 14,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.BLUE,
  },
});
