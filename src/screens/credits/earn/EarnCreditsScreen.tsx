import { ScrollView, StyleSheet, View } from 'react-native';

import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useScrollToTopRef } from '#/hooks/lists/useScrollToTopRef';
import type { ScreenProps } from '#/navigation/routes';
import { BalanceSection } from './BalanceSection';
import { EarnSections } from './EarnSections';
import { TaskExplanationModal } from './TaskExplanationModal';
import { useEarnPageScreen } from './useEarnPageScreen';

export function EarnCreditsScreen({ route }: ScreenProps<'EarnCredits'>) {
  const page = useEarnPageScreen();
  const scrollRef = useScrollToTopRef<ScrollView>();
  const paddingBottom = useContentBottomPadding();

  return (
    <View style={styles.screen}>
      <TaskExplanationModal
        animation={page.selectedTaskExplanationAnimation}
        close={page.clearSelectedTaskExplanationAnimation}
      />
      <ScrollView
        ref={scrollRef}
        contentContainerStyle={[styles.content, { paddingBottom }]}
        refreshControl={
          <ObluneRefreshControl refreshing={page.isRefreshing} onRefresh={() => void page.refresh()} />
        }
      >
        <BalanceSection source={route.params?.source ?? 'earnCredits'} />
        <EarnSections page={page} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 24, paddingTop: 12, paddingHorizontal: 16 },
});
