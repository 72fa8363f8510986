import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatChannelList } from '#/components/chats/ChatChannelList';
import { MessageInput } from '#/components/chats/sending/MessageInput';
import { SearchMusicInput } from '#/components/inputs/SearchMusicInput';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { SheetScrollView } from '#/components/sheets/SheetScrollView';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { useDebouncedState } from '#/hooks/state/useDebouncedState';
import type { ScreenProps } from '#/navigation/routes';
import { PINNED_FIRST_THEN_LAST_MSG, SHARE_SHEET_CHANNELS_FILTERS } from '#/services/chats/channelQueries';
import { FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import { SelectableMessagePreview, SelectableMessagePreviewSkeleton } from './SelectableMessagePreview';
import { sharedMessageDraft } from './shareInChatChannel';
import { ShareOptionsList } from './ShareOptionsList';
import { useShareScreen } from './useShareScreen';

/** Shares something into one's own chats or, while none is chosen, with other apps. */
export function ShareScreen(props: ScreenProps<'Share'>) {
  const { t } = useLocalization();
  const { value, setDebounced, debouncedValue } = useDebouncedState('');
  const { shareInChatChannelAndClose, isSharing, hasSelectedChannels, canSelect } = useShareScreen(props);
  const [footHeight, setFootHeight] = useState(0);
  const paddingBottom = useFormSheetBottomPadding(8);
  return (
    <View style={styles.screen}>
      <SearchMusicInput
        value={value}
        onChangeText={setDebounced}
        placeholder={t('share.searchPlaceholder')}
        cancelLabel={t('common.cancel')}
        containerStyle={styles.search}
      />
      <ChatChannelList
        filters={SHARE_SHEET_CHANNELS_FILTERS(debouncedValue)}
        sort={PINNED_FIRST_THEN_LAST_MSG}
        Row={SelectableMessagePreview}
        Skeleton={SelectableMessagePreviewSkeleton}
        isShown={canSelect}
        Empty={<Placeholder size="list" glyph="search" title={t('share.noChats')} />}
        listProps={{
          refreshControl: undefined,
          renderScrollComponent: (scroll) => <SheetScrollView {...scroll} />,
          contentContainerStyle: { paddingBottom: footHeight },
        }}
      />
      {/* Android itself lifts the sheet above the keyboard. */}
      <View
        onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)}
        style={[styles.foot, { paddingBottom }]}
      >
        {/* It stays, and with it what was typed, until another chat is chosen. */}
        <View collapsable={false} style={hasSelectedChannels ? styles.message : styles.unseen}>
          <MessageInput
            draft={sharedMessageDraft(props.route.params)}
            alwaysShowSendButton
            isSending={isSharing}
            onSubmit={shareInChatChannelAndClose}
          />
        </View>
        {!hasSelectedChannels && (
          <ShareOptionsList params={props.route.params} onSuccess={() => props.navigation.goBack()} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 24, backgroundColor: FORM_SHEET_BACKGROUND_COLOR },
  search: { paddingHorizontal: 16, paddingBottom: 8 },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 12,
    backgroundColor: FORM_SHEET_BACKGROUND_COLOR,
  },
  message: { paddingHorizontal: 12 },
  unseen: { display: 'none' },
});
