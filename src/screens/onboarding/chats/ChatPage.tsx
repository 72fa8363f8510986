import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZoomIn } from 'react-native-reanimated';

import { Icon } from '#/components/icons/Icon';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { CancelableTextInput } from '#/components/inputs/CancelableTextInput';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { OnboardingContainer } from '../frame/OnboardingContainer';
import { ChatroomsList } from './ChatroomsList';
import { ChatroomSearchList } from './ChatroomSearchList';
import { SelectedChatroomsList } from './SelectedChatroomsList';
import { useOnboardingChatChannels } from './useOnboardingChatChannels';

export function ChatPage() {
  const { t } = useLocalization();
  const chats = useOnboardingChatChannels();
  const { joinedProfiles, selectedProfileIds, toggleProfile, remainingProfilesCount: left } = chats;
  const [searchText, setSearchText] = useState('');
  const [isInputFocused, setIsInputFocused] = useState(false);

  const wish = left === 1 ? 'titleSingular' : 'title';
  const title = t(`onboarding.chat.${left === 0 ? 'titleCompleted' : wish}`, { number: left });

  return (
    <OnboardingContainer
      screen="Chat"
      title={{
        icon: <LottieIcon source={require('#/assets/motion/text.json')} renderMode="HARDWARE" />,
        title,
        description: t('onboarding.chat.subtitle'),
        hidden: isInputFocused || searchText !== '',
        titleEnteringAnimation: ZoomIn,
      }}
      nextMissing={left > 0 ? title : undefined}
      onNext={chats.joinSelectedProfileChats}
    >
      <View style={styles.search}>
        <CancelableTextInput
          clearable
          aria-label={t('onboarding.chat.subtitle')}
          value={searchText}
          onChangeText={setSearchText}
          onFocus={() => setIsInputFocused(true)}
          onBlur={() => setIsInputFocused(false)}
          leadingIcon={<Icon name="search" size={20} color={Color.WHITE_50} />}
          cancelLabel={t('common.cancel')}
        />
      </View>
      {searchText === '' ? (
        <>
          <SelectedChatroomsList data={joinedProfiles} listRef={chats.listRef} removeArtist={toggleProfile} />
          <ChatroomsList
            profiles={chats.chatProfiles}
            selectedProfileIds={selectedProfileIds}
            onPressArtist={toggleProfile}
          />
        </>
      ) : (
        <ChatroomSearchList
          query={searchText}
          selectedProfileIds={selectedProfileIds}
          onPressArtist={toggleProfile}
        />
      )}
    </OnboardingContainer>
  );
}

const styles = StyleSheet.create({
  // On its way up it passes over the artists.
  search: { zIndex: 1, alignSelf: 'stretch', padding: 16 },
});
