import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconFontButton } from '#/components/icons/IconFontButton';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { HEADER_HEIGHT } from '#/theme/layout';
import { inkOn } from '../inkOn';

interface BarProps {
  isDarkMode: boolean;
  gradientColors: readonly [string, string];
  title: string;
  left?: ReactNode;
}

function Bar({ isDarkMode, gradientColors, title, left }: BarProps) {
  const { top } = useVerticalInsets();
  return (
    <LinearGradient colors={gradientColors} style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.side}>{left}</View>
      <OBText
        variant="14BoldParagraph"
        color={inkOn(isDarkMode)}
        align="center"
        numberOfLines={1}
        style={styles.title}
      >
        {title}
      </OBText>
      <View style={styles.side} />
    </LinearGradient>
  );
}

interface GlobalProps extends Pick<BarProps, 'isDarkMode' | 'gradientColors'> {
  artistName?: string;
}

export function LeaderboardNavigationHeader({ artistName = '', ...bar }: GlobalProps) {
  const { t } = useLocalization();
  return <Bar {...bar} title={t('musicQuiz.leaderboard.header.titleGlobal', { artistName })} />;
}

interface LocalProps extends GlobalProps {
  locationIsoCode?: string;
  onPressBack(): void;
}

export function LocalLeaderboardNavigationHeader({
  artistName = '',
  locationIsoCode,
  onPressBack,
  ...bar
}: LocalProps) {
  const { t } = useLocalization();
  const country = locationIsoCode || t('musicQuiz.leaderboard.header.titleJurisdictionPlaceholderCountry');
  return (
    <Bar
      {...bar}
      title={t('musicQuiz.leaderboard.header.titleJurisdiction', { artistName, country })}
      left={
        <IconFontButton
          icon="backArrowLeft"
          size={20}
          color={inkOn(bar.isDarkMode)}
          accessibilityLabel={t('common.back')}
          onPress={onPressBack}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  side: { width: HEADER_HEIGHT, height: HEADER_HEIGHT, justifyContent: 'center', paddingLeft: 16 },
  title: { flex: 1 },
});
