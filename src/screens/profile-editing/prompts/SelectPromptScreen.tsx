import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';

import { usePromptsQuery, type PromptsQuery } from '#/api/oblune/graphql/generated';
import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { transformPrompts } from '#/transformers/prompt/transformPrompt';
import type { PromptScreenProps } from './promptScreenProps';

const ROW_HEIGHT = 57;
const LOADING_ROWS = 15;

const toPrompts = ({ prompts }: PromptsQuery) => transformPrompts(prompts);

const useGetPrompts = () => usePromptsQuery({ cursor: 0 }, { queryKey: ['prompts'], select: toPrompts });

export function SelectPromptScreen({ navigation, route }: PromptScreenProps<'SelectPrompt'>) {
  const { t } = useLocalization();
  const prompts = useGetPrompts();
  const { refreshing, onRefresh } = usePullToRefresh(prompts);
  const paddingBottom = useContentBottomPadding();

  return (
    <View style={MainStyles.fill}>
      <FormSheetHeader shouldPopToTop title={t('prompt.header.selectPromptTitle')} />
      <FlashList
        data={prompts.data}
        keyExtractor={({ id }) => String(id)}
        scrollEnabled={!!prompts.data}
        refreshControl={<ObluneRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        contentContainerStyle={[styles.list, { paddingBottom }]}
        ListEmptyComponent={
          <Loaded
            of={prompts}
            waiting={<WaitingRows row={PromptItemSkeleton} count={LOADING_ROWS} gap={8} />}
            empty={<Placeholder glyph="music" title={t('prompt.list.noPrompts')} />}
          />
        }
        renderItem={({ item }) => (
          <PromptItem
            prompt={item.prompt}
            onPress={() => navigation.navigate('SelectMusic', { ...route.params, selectedPrompt: item })}
          />
        )}
      />
    </View>
  );
}

const PromptItem = ({ prompt, onPress }: { prompt: string; onPress(): void }) => (
  <PressableOpacity haptic="selection" onPress={onPress} style={styles.prompt}>
    <OBText variant="14BoldParagraph" numberOfLines={2}>
      {prompt}
    </OBText>
  </PressableOpacity>
);

const PromptItemSkeleton = () => <Skeleton onCard height={ROW_HEIGHT} radius={16} />;

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: 16 },
  prompt: {
    height: ROW_HEIGHT,
    justifyContent: 'center',
    marginBottom: 8,
    paddingHorizontal: 16,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
});
