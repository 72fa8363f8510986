import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { Color } from '#/theme/Color';
import type { GeneratedQuizOption } from '#/transformers/quiz/types';

const MARK = 12;
export const OPTION_PICTURE_SIZE = isSmallDevice() ? 60 : 80;

interface Props {
  option: GeneratedQuizOption;
  isCorrect: boolean;
  selected: boolean;
  disabled: boolean;
  onSelect?(id: number): void;
}

export function QuizOption({ option, isCorrect, selected, disabled, onSelect }: Props) {
  const look = !selected ? 'unselected' : isCorrect ? 'correct' : 'incorrect';
  const color = look === 'correct' ? Color.BLACK_90_SOLID : Color.WHITE_95_SOLID;
  return (
    <PressableOpacity
      haptic={isCorrect ? 'notificationSuccess' : 'notificationWarning'}
      disabled={disabled}
      aria-pressed={selected}
      accessibilityLabel={option.label}
      onPress={() => onSelect?.(option.id)}
      style={[styles.row, styles[look]]}
    >
      {option.icon ? (
        <QuizOptionIcon icon={option.icon} />
      ) : (
        <ObluneImage source={option.picture} style={styles.picture} />
      )}
      <OBText variant="14BoldParagraph" color={color} numberOfLines={2} style={styles.label}>
        {`${option.label}\u00A0`}
        {/* Only the mark: a nested button would catch the answer. */}
        <View style={styles.mark}>
          <Icon name="iTunes" size={MARK} color={look === 'correct' ? Color.BLACK_50 : Color.WHITE_50} />
        </View>
      </OBText>
      {selected && (
        <Icon
          name={isCorrect ? 'tickFilled' : 'xRounded'}
          color={isCorrect ? Color.BLACK_90_SOLID : Color.ERROR_RED}
          style={styles.result}
        />
      )}
    </PressableOpacity>
  );
}

const iconVariant = isSmallDevice() ? '40BoldTitle' : '48BoldTitle';

const QuizOptionIcon = ({ icon }: { icon: string }) => (
  <View style={[styles.picture, styles.icon]}>
    <OBText variant={iconVariant}>{icon}</OBText>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 8,
    paddingRight: 60,
    borderRadius: 20,
  },
  // The margins make up for the borders, so that nothing moves when the look changes.
  unselected: { borderWidth: 1, borderColor: Color.WHITE_20, margin: 1 },
  correct: { backgroundColor: Color.GREEN, margin: 2 },
  incorrect: { borderWidth: 2, borderColor: Color.ERROR_RED, margin: 0 },
  picture: {
    width: OPTION_PICTURE_SIZE,
    height: OPTION_PICTURE_SIZE,
    borderRadius: 7,
    backgroundColor: Color.BLACK_20,
  },
  icon: { alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: Color.WHITE_10 },
  label: { flex: 1, minWidth: 0 },
  // A view in a text needs a size of its own, and stands on the baseline on phones.
  mark: { width: MARK, height: MARK, transform: [{ translateY: 2 }] },
  result: { position: 'absolute', right: 20 },
});
