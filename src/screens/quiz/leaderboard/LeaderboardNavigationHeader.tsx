import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';

import { BackButton } from '#/components/header/BackButton';
import { HeaderFrame } from '#/components/header/HeaderFrame';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { inkOn } from '../inkOn';

interface BarProps {
  isDarkMode: boolean;
  gradientColors: readonly [string, string];
  title: string;
  left?: ReactNode;
  /** What the title has to leave room for. */
  right?: ReactNode;
}

const Bar = ({ isDarkMode, gradientColors, title, ...sides }: BarProps) => (
  <LinearGradient colors={gradientColors}>
    <HeaderFrame
      isTransparent
      {...sides}
      title={
        <OBText variant="14BoldParagraph" color={inkOn(isDarkMode)} align="center" numberOfLines={2}>
          {title}
        </OBText>
      }
    />
  </LinearGradient>
);

interface GlobalProps extends Pick<BarProps, 'isDarkMode' | 'gradientColors' | 'right'> {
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
      left={<BackButton theme={bar.isDarkMode ? 'dark' : 'light'} onPress={onPressBack} />}
    />
  );
}
