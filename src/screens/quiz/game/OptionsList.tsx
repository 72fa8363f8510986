import { StyleSheet, View } from 'react-native';

import { transition, TransitionView } from '#/platform/transitions';
import { QuizOption } from './QuizOption';
import type { GeneratedQuizQuestion } from '#/transformers/quiz/types';

interface Props {
  questions: readonly GeneratedQuizQuestion[];
  index: number;
  /** Draws the next question too, out of sight. */
  isNextDrawn: boolean;
  chosenId: number | null;
  onSelect(id: number): void;
}

/**
 * The last question stays mounted off screen, and the next one is mounted already, so a change only moves
 * them. Written out one by one, those off screen aren't redrawn with each answer.
 */
export function OptionsList({ questions, index, isNextDrawn, chosenId, onSelect }: Props) {
  const before = questions[index - 1];
  const next = isNextDrawn ? questions[index + 1] : undefined;
  return (
    <View>
      {before && <Options key={index - 1} question={before} place="left" />}
      <Options
        key={index}
        question={questions[index]!}
        place="middle"
        chosenId={chosenId}
        onSelect={onSelect}
      />
      {next && <Options key={index + 1} question={next} place="right" />}
    </View>
  );
}

interface OptionsProps {
  question: GeneratedQuizQuestion;
  place: keyof typeof PLACES;
  chosenId?: number | null;
  onSelect?(id: number): void;
}

function Options({ question, place, chosenId = null, onSelect }: OptionsProps) {
  const isCurrent = place === 'middle';
  return (
    <TransitionView
      aria-hidden={!isCurrent}
      importantForAccessibility={isCurrent ? 'auto' : 'no-hide-descendants'}
      pointerEvents={isCurrent ? 'auto' : 'none'}
      style={[styles.options, !isCurrent && styles.beside, PLACES[place]]}
    >
      {question.options.map((option) => (
        <QuizOption
          key={option.id}
          option={option}
          isCorrect={option.id === question.correctOptionId}
          selected={option.id === chosenId}
          disabled={!isCurrent || chosenId !== null}
          onSelect={onSelect}
        />
      ))}
    </TransitionView>
  );
}

const PLACES = {
  left: { transform: [{ translateX: '-100%' }], ...transition(['transform'], 150) },
  middle: { transform: [{ translateX: '0%' }], ...transition(['transform'], 200) },
  right: { transform: [{ translateX: '100%' }] },
} as const;

const styles = StyleSheet.create({
  options: { gap: 8, paddingHorizontal: 16 },
  beside: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
