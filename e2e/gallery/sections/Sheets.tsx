/*
 * Opens each kind of sheet from a button and writes what happened to a line at the top. There are
 * two ways in: sheets that are rendered here and opened through a ref, and sheets that are opened
 * by a hook which is handed their content or options. Data for a ref sheet travels with the call
 * to present and comes back as an argument of its render function. Closing callbacks and chosen
 * items end in the same state, so the last event can be read off.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { TextInput } from '#/components/inputs/TextInput';
import { ActionSheet, type ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { BottomSheetModal, type BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';
import { OBText } from '#/components/text/OBText';
import { useBottomSheet, useStackedBottomSheet } from '#/hooks/sheets/useBottomSheet';
import { useThemedActionSheet } from '#/hooks/sheets/useThemedActionSheet';
import { SPACING_VERTICAL } from '#/theme/spacing';

/**
 * The ref sheets are part of this tree and need to be mounted before a button can open them; until
 * then their refs are null, which the optional calls pass over without an error.
 */
export function Sheets() {
  // The type argument is the data that present takes. Presenting with the handle "amara" gives the
  // header "=amara". The render function reads data with a question mark, as there may be none
  // before the sheet is first presented.
  const menuRef = useRef<ActionSheetHandle<{ handle: string }>>(null);
  // The title given to present is shown as the heading. Save only closes the sheet through this
  // ref; "modal closed" is written by its onClose.
  const modalRef = useRef<BottomSheetModalHandle<{ title: string }>>(null);
  // Takes no data, so present is called bare. Its 40 rows need more than one screenful of
  // scrolling room, and the snap points let it stand at 60% or at full height.
  const listRef = useRef<BottomSheetModalHandle>(null);
  // Content is passed as an element when the button is pressed. The Done button gives
  // closeBottomSheet a callback, and that writes "main closed".
  const { openBottomSheet, closeBottomSheet } = useBottomSheet();
  // A second hook for the sheet on top, so that opening it doesn't go through the main sheet's own
  // open function. It is called from a button inside the main sheet, with the rounding and the
  // handle turned off.
  const stacked = useStackedBottomSheet();
  // Works with positions, not labels: index 1 is Delete and 2 is Cancel, so choosing Delete shows
  // "chose 1". The two button indexes must move along when the options are reordered.
  const { showActionSheetWithOptions } = useThemedActionSheet();
  // Each event overwrites the one before; only the latest is shown.
  const [lastEvent, setLastEvent] = useState('nothing yet');

  return (
    <View style={{ gap: SPACING_VERTICAL[12], alignItems: 'flex-start' }}>
      <OBText variant="14RegularParagraph">Last: {lastEvent}</OBText>
      <ObluneMonoButton
        colorVariant="secondary"
        label="Action sheet"
        onPress={() => menuRef.current?.present({ handle: 'amara' })}
      />
      <ObluneMonoButton
        label="Modal sheet"
        onPress={() => modalRef.current?.present({ title: 'New status' })}
      />
      <ObluneMonoButton
        colorVariant="secondary"
        label="Long list"
        onPress={() => listRef.current?.present()}
      />
      <ObluneMonoButton
        colorVariant="secondary"
        label="Main sheet"
        onPress={() =>
          openBottomSheet(
            <View style={{ padding: 16, paddingBottom: 40, gap: 16 }}>
              <OBText variant="20BoldParagraph">Collect this track</OBText>
              <OBText variant="14RegularParagraph">Your support goes to the artist, all of it.</OBText>
              <ObluneMonoButton
                label="Stack one more"
                onPress={() =>
                  stacked.openBottomSheet(
                    <View style={{ padding: 24, paddingBottom: 48 }}>
                      <OBText variant="16BoldParagraph">On top of it</OBText>
                    </View>,
                    { rounded: false, showHandle: false },
                  )
                }
              />
              <ObluneMonoButton
                label="Done"
                onPress={() => closeBottomSheet(() => setLastEvent('main closed'))}
              />
            </View>,
          )
        }
      />
      <ObluneMonoButton
        colorVariant="secondary"
        label="System action sheet"
        onPress={() =>
          showActionSheetWithOptions(
            {
              title: 'This post',
              options: ['Share', 'Delete', 'Cancel'],
              cancelButtonIndex: 2,
              destructiveButtonIndex: 1,
            },
            (index) => setLastEvent(`chose ${index}`),
          )
        }
      />

      <ActionSheet bottomSheetRef={menuRef} label="Friend">
        {({ data }) => (
          <ActionSheet.Container>
            <ActionSheet.Card>
              <ActionSheet.Header>{`=${data?.handle}`}</ActionSheet.Header>
              <ActionSheet.Item label="Share profile" onPress={() => setLastEvent('shared after closing')} />
              <ActionSheet.Item label="Send message" disabled />
              <ActionSheet.Item label="Unfriend" destructive />
            </ActionSheet.Card>
            <ActionSheet.Card>
              <ActionSheet.Item label="Cancel" onPress={() => menuRef.current?.close()} />
            </ActionSheet.Card>
          </ActionSheet.Container>
        )}
      </ActionSheet>

      <BottomSheetModal bottomSheetRef={modalRef} label="Status" onClose={() => setLastEvent('modal closed')}>
        {({ data }) => (
          <BottomSheetModal.View containerStyle={{ gap: 16, paddingTop: 8 }}>
            <OBText variant="20BoldParagraph">{data?.title}</OBText>
            <TextInput label="Status" placeholder="What are you listening to?" />
            <ObluneMonoButton label="Save" onPress={() => modalRef.current?.close()} />
          </BottomSheetModal.View>
        )}
      </BottomSheetModal>

      <BottomSheetModal bottomSheetRef={listRef} label="Tracks" snapPoints={['60%', '100%']}>
        <BottomSheetModal.FlatList
          data={Array.from({ length: 40 }, (_, place) => `Track ${place + 1}`)}
          keyExtractor={(name: string) => name}
          renderItem={({ item }: { item: string }) => (
            <View style={{ height: 52, justifyContent: 'center', paddingHorizontal: 16 }}>
              <OBText variant="16RegularParagraph">{item}</OBText>
            </View>
          )}
        />
      </BottomSheetModal>
    </View>
  );
}
