import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { SearchMusicInput } from '#/components/inputs/SearchMusicInput';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { usePreviewPlayback } from '#/hooks/player/usePreviewPlayback';
import { usePromptAnalytics } from '#/hooks/prompts/usePromptAnalytics';
import { usePromptOperations } from '#/hooks/prompts/usePromptOperations';
import { useBusy } from '#/hooks/state/useBusy';
import { useDebouncedState } from '#/hooks/state/useDebouncedState';
import { reportFailure } from '#/services/toast/reportFailure';
import { MainStyles } from '#/theme/layout';
import type { PromptTrack } from '#/transformers/prompt/transformPrompt';
import type { PromptScreenProps } from './promptScreenProps';
import { SearchResultList } from './SearchResultList';
import { SelectedPromptAndTrack } from './SelectedPromptAndTrack';

export function SelectMusicScreen({ navigation, route }: PromptScreenProps<'SelectMusic'>) {
  const { t } = useLocalization();
  const { selectedPrompt: prompt, isOnboarding = false, onSuccess } = route.params;
  const isPromptKnown = !!prompt?.id && !!prompt.prompt;
  const [selectedTrack, setSelectedTrack] = useState<PromptTrack | null>(null);
  const { value: text, setDebounced: setText, debouncedValue: searchText } = useDebouncedState('');
  const { activeTrackUrl, playTrack, stopTrack } = usePreviewPlayback();
  const { addPromptAnswer } = usePromptOperations();
  const { trackPromptAddedEvent } = usePromptAnalytics();
  const { isBusy, run } = useBusy();

  useEffect(() => {
    if (!isPromptKnown) navigation.goBack();
  }, [isPromptKnown, navigation]);
  if (!isPromptKnown) return null;

  async function save(track: PromptTrack) {
    await addPromptAnswer(prompt, track);
    trackPromptAddedEvent({
      promptTitle: prompt.prompt,
      promptTrackId: track.id,
      onboardingFlag: isOnboarding,
    });
    onSuccess?.(prompt, track);
  }

  const saveAndClose = (track: PromptTrack) =>
    run(() =>
      save(track).then(
        () => navigation.isFocused() && navigation.getParent()?.goBack(),
        (error: unknown) =>
          reportFailure('[Prompts] An answer could not be saved', { error }, t('prompt.error.save')),
      ),
    );

  const saveSelected = () =>
    save(selectedTrack!).catch((error: unknown) => {
      throw new Error(t('prompt.error.save'), { cause: error });
    });

  const selectTrack = (track: PromptTrack) => {
    if (activeTrackUrl) void stopTrack();
    if (isOnboarding) void saveAndClose(track);
    else setSelectedTrack(track);
  };
  const play = (previewUrl: string) => void playTrack({ previewUrl });

  return (
    <View style={MainStyles.fill}>
      <FormSheetHeader
        shouldPopToTop
        title={t('prompt.header.selectMusicTitle')}
        subtitle={t('prompt.header.itunes')}
        errorMessage={t('prompt.error.general')}
        missing={selectedTrack || isBusy ? undefined : t('addMusicFeedPostStack.missing.track')}
        isSaving={isBusy}
        onSave={isOnboarding && !isBusy ? undefined : saveSelected}
      />
      <View style={styles.top}>
        <SelectedPromptAndTrack
          prompt={prompt.prompt}
          selectedTrack={selectedTrack}
          isPlaying={selectedTrack?.previewURL === activeTrackUrl}
          editLabel={t('prompt.header.selectPromptTitle')}
          onEdit={() => navigation.popTo('SelectPrompt', { isOnboarding, onSuccess })}
          playTrack={play}
        />
        <SearchMusicInput value={text} onChangeText={setText} placeholder={t('prompt.input.placeholder')} />
      </View>
      <SearchResultList
        selectedPromptId={prompt.id}
        searchText={searchText.trim()}
        activeTrackUrl={activeTrackUrl}
        selectTrack={selectTrack}
        playTrack={play}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { gap: 20, paddingBottom: 20, paddingHorizontal: 16 },
});
