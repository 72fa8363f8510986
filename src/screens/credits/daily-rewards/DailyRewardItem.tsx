import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useReducedMotion } from '#/platform/reduced-motion';
import { Color, FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import type { ChallengeTask } from '#/transformers/credits/challenge';
import type { DailyRewardItemStatus } from './readDayStatus';
import { Reward } from './Reward';

interface Props {
  task: ChallengeTask;
  status: DailyRewardItemStatus;
}

const TICKED: CSSAnimationProperties = {
  animationName: {
    from: { opacity: 0, transform: [{ scale: 0.4 }] },
    to: { opacity: 1, transform: [{ scale: 1 }] },
  },
  animationDuration: 200,
  animationTimingFunction: 'ease-out',
};

/** One day of the week. When it is claimed on this screen, the tick is animated. */
export function DailyRewardItem({ task, status }: Props) {
  const { t } = useLocalization();
  const isStill = useReducedMotion();
  const [isOldNews] = useState(status === 'CLAIMED');
  const isActive = status === 'ACTIVE';
  const color = isActive ? Color.WHITE_95_SOLID : Color.WHITE_50;

  return (
    <View style={[styles.tile, isActive && styles.active]}>
      <View style={[styles.inside, !isActive && styles.closed]}>
        <OBText variant="14BoldParagraph" color={color}>
          {t('earnCredits.dailyRewards.item.day', { day: task.position })}
        </OBText>
        {status === 'CLAIMED' ? (
          <Animated.View
            accessible
            role="img"
            aria-label={t('labels.claimed')}
            style={[styles.tick, !isOldNews && !isStill && TICKED]}
          >
            <Icon name="tickFilled" size={32} color={Color.GREEN} />
          </Animated.View>
        ) : (
          <Reward reward={task.reward} color={color} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    minHeight: 106,
    minWidth: 90,
    flexGrow: 1,
    flexBasis: 90,
    padding: 2,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: FORM_SHEET_BACKGROUND_COLOR,
  },
  active: { backgroundColor: Color.BLUE },
  inside: {
    flex: 1,
    alignItems: 'center',
    paddingTop: 8,
    paddingBottom: 4,
    gap: 8,
    borderRadius: 10,
    borderCurve: 'continuous',
  },
  closed: { backgroundColor: Color.WHITE_5 },
  tick: { height: 57, justifyContent: 'center' },
});
