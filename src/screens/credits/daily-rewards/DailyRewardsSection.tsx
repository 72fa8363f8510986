import { endOfToday } from 'date-fns/endOfToday';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { RewardType } from '#/api/oblune/graphql/generated';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useToday } from '#/hooks/app-state/useToday';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { withFeatureFlag } from '#/hooks/remote-config/withFeatureFlag';
import { useBusy } from '#/hooks/state/useBusy';
import { useTimedText } from '#/hooks/state/useTimedText';
import { dispatchNativeCommand } from '#/platform/nativeCommand';
import { Color } from '#/theme/Color';
import { getActiveTask, type Challenge, type ChallengeTask } from '#/transformers/credits/challenge';
import { timeUntil } from '#/transformers/formatting/moments';
import { EarnCreditsSection } from '../earn/EarnCreditsSection';
import { openReward } from './openReward';
import { readDayStatus, type DailyRewardItemStatus } from './readDayStatus';
import { Reward } from './Reward';
import { useClaimDay } from './useClaimDay';

/** From one day to the next. */
const DAY_STEP = 98;
const DAY_HEIGHT = 124;

/** Late in the week the strip starts at the day before the next one to collect. */
function useStripAtNextDay(dailyRewards: Challenge | null) {
  const strip = useRef<ScrollView>(null);
  const show = useEffectEvent(() => {
    const next = dailyRewards?.tasks.indexOf(getActiveTask(dailyRewards)!) ?? 0;
    if (next > 1)
      dispatchNativeCommand(() => strip.current?.scrollTo({ x: (next - 1) * DAY_STEP, animated: false }));
  });
  const isLoaded = dailyRewards !== null;
  useEffect(() => {
    if (isLoaded) show();
  }, [isLoaded]);
  return strip;
}

interface Props {
  dailyRewards: Challenge | null;
  isLoading: boolean;
  onRefresh(): Promise<unknown>;
}

function DailyRewards({ dailyRewards, isLoading, onRefresh }: Props) {
  const { t } = useLocalization();
  const claimDay = useClaimDay('CREDIT');
  const { isBusy: isClaiming, run } = useBusy();
  const today = useToday();
  const strip = useStripAtNextDay(dailyRewards);
  if (!dailyRewards && !isLoading) return null;

  const collect = ({ reward }: ChallengeTask) =>
    reward?.type === RewardType.CREDIT
      ? void run(() =>
          claimDay()
            .catch(() => {})
            .then(onRefresh),
        )
      : openReward(reward);

  return (
    <EarnCreditsSection
      title={t('earnCredits.dailyRewards.title')}
      subtitle={t('earnCredits.dailyRewards.subtitle')}
    >
      {dailyRewards ? (
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.days}
        >
          {dailyRewards.tasks.map((task) => (
            <Day
              key={task.challengeTaskId}
              task={task}
              status={readDayStatus(task, dailyRewards, today)}
              onPress={isClaiming ? undefined : () => collect(task)}
            />
          ))}
        </ScrollView>
      ) : (
        <DailyRewardSectionLoader />
      )}
    </EarnCreditsSection>
  );
}

export const DailyRewardsSection = withFeatureFlag(DailyRewards, 'isDailyRewardsEnabled');

const DailyRewardSectionLoader = () => (
  <View style={styles.loader}>
    {[90, 108, 90, 90].map((width, place) => (
      <Skeleton key={place} width={width} height={DAY_HEIGHT} radius={12} />
    ))}
  </View>
);

interface DayProps {
  task: ChallengeTask;
  status: DailyRewardItemStatus;
  /** Missing while a reward is being collected. */
  onPress?(): void;
}

/** One day. The open one is the button that collects its reward. */
function Day({ task, status, onPress }: DayProps) {
  const { t } = useLocalization();
  const wait = useTimedText(() => timeUntil(endOfToday()));
  const isActive = status === 'ACTIVE';
  const color = isActive ? Color.WHITE_95_SOLID : Color.WHITE_50;
  const ownColor = status === 'CLAIMED' ? Color.GREEN : color;
  const day = t('earnCredits.dailyRewards.item.day', { day: task.position });
  const texts: Partial<Record<DailyRewardItemStatus, [title: string, subtitle: string]>> = {
    ACTIVE: ['Collect', day],
    UPCOMING: [t('earnCredits.dailyRewards.item.wait'), wait],
  };
  const [title, subtitle] = texts[status] ?? [day];

  return (
    <PressableOpacity
      haptic="selection"
      hitSlop={0}
      disabled={isActive && !onPress}
      disabledVisual
      onPress={isActive ? onPress : undefined}
      style={[styles.day, isActive && styles.activeDay]}
    >
      <View style={styles.reward}>
        <Reward reward={task.reward} color={color} labelColor={ownColor} />
      </View>
      <View style={[styles.footer, isActive && styles.activeFooter]}>
        <View style={styles.title}>
          {status === 'CLAIMED' && (
            <View accessible role="img" aria-label={t('labels.claimed')}>
              <Icon name="tickFilled" size={14} color={ownColor} />
            </View>
          )}
          <OBText variant="12BoldParagraph" color={status === 'UPCOMING' ? Color.RED : ownColor}>
            {title}
          </OBText>
        </View>
        {!!subtitle && <OBText variant="12BoldParagraph">{subtitle}</OBText>}
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  // To the edge of the screen, as the days themselves.
  loader: { flexDirection: 'row', gap: 8, marginRight: -16, overflow: 'hidden' },
  strip: { marginHorizontal: -16 },
  days: { gap: 8, paddingHorizontal: 16 },
  day: {
    width: 90,
    height: DAY_HEIGHT,
    overflow: 'hidden',
    borderWidth: 2,
    borderRadius: 12,
    borderCurve: 'continuous',
    borderColor: Color.WHITE_10,
    backgroundColor: Color.BLACK_90_SOLID,
  },
  activeDay: { width: 110, backgroundColor: Color.BLUE },
  reward: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  footer: {
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE_10,
  },
  activeFooter: { backgroundColor: Color.TRANSPARENT },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
