import { StyleSheet, View } from 'react-native';

import { Loaded } from '#/components/placeholders/Loaded';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { SortableGrid } from '#/components/sortable-grid/SortableGrid';
import { useNoDoubleTap } from '#/hooks/lists/useNoDoubleTap';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { usePromptAnalytics } from '#/hooks/prompts/usePromptAnalytics';
import { usePromptOperations } from '#/hooks/prompts/usePromptOperations';
import { usePromptsData } from '#/hooks/prompts/usePromptsData';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { openOverTabs } from '#/navigation/openOverTabs';
import { hapticFeedback } from '#/platform/haptics';
import { Color } from '#/theme/Color';
import { keyPrompts, type KeyedPrompt } from '#/transformers/prompt/promptAnswers';
import {
  PROMPT_CARD_BACKGROUND_COLOR,
  PROMPT_CARD_CONTAINER_BORDER_RADIUS,
  PromptCardBase,
  PromptCardSkeletons,
} from './PromptCardBase';

const GAP = 8;

interface Props {
  /** With this many answers no blank card is offered. */
  maxPrompts: number;
  /** Answers can't be deleted below this number. */
  minPrompts: number;
  /** Blank cards fill the list up to this many. */
  maxPlaceholders: number;
  isOnboarding?: boolean;
}

/** The user's own answers: dragged into order, deleted and added, each change saved at once. */
export function DraggablePromptList({
  maxPrompts,
  minPrompts,
  maxPlaceholders,
  isOnboarding = false,
}: Props) {
  const { t } = useLocalization();
  const answers = usePromptsData(useActiveProfileId());
  const { removePromptAnswer, reorderPromptAnswers } = usePromptOperations();
  const { trackPromptDeletedEvent } = usePromptAnalytics();
  const prompts = keyPrompts(answers.data ?? []);
  const noDoubleTap = useNoDoubleTap(prompts.length);

  const remove = async ({ key, prompt, promptTrack }: KeyedPrompt) => {
    await removePromptAnswer(key);
    trackPromptDeletedEvent({
      promptTitle: prompt.prompt,
      promptTrackId: promptTrack.id,
      onboardingFlag: isOnboarding,
    });
  };
  const reorder = (order: KeyedPrompt[]) => {
    const keys = order.map(({ key }) => key);
    if (keys.some((key, place) => key !== prompts[place]?.key)) reorderPromptAnswers(keys).catch(() => {});
  };
  const add = () => {
    hapticFeedback('impactMedium');
    openOverTabs('Prompt', { screen: 'SelectPrompt', params: { isOnboarding } });
  };

  const blankCards = Math.max(maxPlaceholders - prompts.length, prompts.length === maxPrompts ? 0 : 1);
  const canDelete = prompts.length > minPrompts;
  return (
    <Loaded
      of={answers}
      size="section"
      waiting={
        <View style={styles.loading}>
          <PromptCardSkeletons count={1} />
        </View>
      }
      isEmpty={() => false}
      empty={null}
    >
      {() => (
        <View collapsable={false} style={[styles.list, noDoubleTap]}>
          {prompts.length > 0 && (
            <SortableGrid
              columns={1}
              rowGap={GAP}
              data={prompts}
              keyExtractor={({ key }) => key}
              onDragEnd={({ data: order }) => reorder(order)}
              renderItem={({ item }) => (
                <PromptCardBase
                  profilePrompt={item}
                  icon={canDelete ? 'promptDelete' : undefined}
                  iconLabel={`${t('common.delete')} ${item.prompt.prompt}`}
                  onPressIcon={() => void remove(item).catch(() => {})}
                />
              )}
            />
          )}
          {Array.from({ length: blankCards }, (_, place) => (
            <PressableHighlight
              key={place}
              accessibilityLabel={`${t('editProfile.add')} ${t('editProfile.promptsPlaceholder')}`}
              highlightColor={Color.BLACK_81_SOLID}
              onPress={add}
              style={styles.blank}
            >
              <PromptCardBase icon="promptAdd" containerStyle={styles.clear} />
            </PressableHighlight>
          ))}
        </View>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  loading: { paddingTop: 12 },
  list: { gap: GAP },
  blank: { borderRadius: PROMPT_CARD_CONTAINER_BORDER_RADIUS, backgroundColor: PROMPT_CARD_BACKGROUND_COLOR },
  clear: { backgroundColor: Color.TRANSPARENT },
});
