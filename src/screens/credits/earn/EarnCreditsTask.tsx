import { StyleSheet, View } from 'react-native';

import { OBCurrency } from '#/components/credits/OBCurrency';
import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import type { ActionableEarnTask } from '#/transformers/credits/earnPage';
import { TaskRow } from './TaskRow';

export function EarnCreditsTask({ task }: { task: ActionableEarnTask }) {
  const { t } = useLocalization();
  const { completed, done, goal, actionName, reward } = task;
  const progress = goal ? [`${done}/${goal}`, actionName].join(' ') : t('earnCredits.list.unlimited');
  return (
    <TaskRow icon={task.icon} title={task.title} progress={progress} isDone={completed} onPress={task.action}>
      <View style={[styles.badge, completed && styles.done]}>
        <OBText variant="12BoldParagraph" color={completed ? Color.WHITE_95_SOLID : Color.BLACK_90_SOLID}>
          {completed ? t('earnCredits.list.doneCTA') : `${t('earnCredits.list.earnCTA')} ${reward}`}
        </OBText>
        {completed ? <Icon name="tickFilled" size={12} /> : <OBCurrency.Symbol size={12} />}
      </View>
    </TaskRow>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 27,
    paddingHorizontal: 12,
    borderRadius: 40,
    backgroundColor: Color.WHITE_95_SOLID,
  },
  done: { backgroundColor: Color.WHITE_10 },
});
