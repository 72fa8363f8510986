import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { hapticFeedback } from '#/platform/haptics';
import { Appearing } from '#/platform/transitions/Appearing';
import { MainStyles } from '#/theme/layout';
import type { HomeCard } from '#/transformers/home/types';
import {
  HOME_CARD_BORDER_RADIUS,
  HOME_CARD_BUTTON_HEIGHT,
  HOME_CARD_PADDING_HORIZONTAL,
  HOME_CARD_PADDING_VERTICAL,
  HOME_CARD_WIDTH,
} from '../deck/homeCardLayout';
import { adjustLightness } from './adjustLightness';
import { CardHeader } from './CardHeader';
import { CounterLines } from './CounterLines';
import { MeetExplain } from './MeetExplain';
import { TapSurface } from './TapSurface';

interface Props {
  data: HomeCard;
  height: number;
  step: number;
  totalSteps: number;
  onStepChange(step: number): void;
  goToProfileFromHeader(): void;
  backgroundColor: string;
  isAddingFriend: boolean;
}

export function MusicMeetCardContainer({
  data,
  height,
  step,
  totalSteps,
  onStepChange,
  goToProfileFromHeader,
  backgroundColor,
  isAddingFriend,
  children,
}: PropsWithChildren<Props>) {
  const turnPage = (direction: 1 | -1) => {
    const target = step + direction;
    if (target < 0 || target >= totalSteps) return;
    hapticFeedback('impactLight');
    onStepChange(target);
  };

  return (
    <TapSurface onTap={(x) => turnPage(x < HOME_CARD_WIDTH / 2 ? -1 : 1)} style={[styles.card, { height }]}>
      <LinearGradient
        colors={[adjustLightness(backgroundColor, 30), adjustLightness(backgroundColor, 50)]}
        start={{ x: 0.55, y: 0 }}
        end={{ x: 0.12, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.header}>
        <CounterLines linesCount={totalSteps} currentIndex={step} label={data.name} onTurn={turnPage} />
        <CardHeader
          name={data.name}
          age={data.age}
          location={data.location}
          isOnline={data.isOnline}
          isVerified={data.isVerified}
          onPress={goToProfileFromHeader}
        />
      </View>
      <View style={MainStyles.fill}>
        {children}
        <MeetExplain explain={data.explain} receivedAtISOString={data.receivedAtISOString} />
      </View>
      {isAddingFriend && <AddedFriendOverlay />}
    </TapSurface>
  );
}

/** Lies over the whole card and keeps taps from it. */
function AddedFriendOverlay() {
  const { t } = useLocalization();
  return (
    <View onStartShouldSetResponder={() => true} style={styles.cover}>
      <Appearing role="status" aria-live="polite">
        <ObluneBlurView intensity={80} isFlat style={styles.tile}>
          <Icon name="vibes" size={32} />
          <OBText variant="14BoldParagraph">{t('home.cards.meet.cta.added.label')}</OBText>
        </ObluneBlurView>
      </Appearing>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: HOME_CARD_PADDING_VERTICAL,
    paddingTop: HOME_CARD_PADDING_VERTICAL,
    // The deck's buttons stand there.
    paddingBottom: HOME_CARD_BUTTON_HEIGHT + 2 * HOME_CARD_PADDING_VERTICAL,
    paddingHorizontal: HOME_CARD_PADDING_HORIZONTAL,
    borderRadius: HOME_CARD_BORDER_RADIUS,
    borderCurve: 'continuous',
    overflow: 'hidden',
    cursor: 'pointer',
  },
  header: { zIndex: 1, gap: 16 },
  cover: { ...StyleSheet.absoluteFill, zIndex: 2, alignItems: 'center', justifyContent: 'center' },
  tile: { width: 70, height: 74, alignItems: 'center', justifyContent: 'center', gap: 4, borderRadius: 12 },
});
