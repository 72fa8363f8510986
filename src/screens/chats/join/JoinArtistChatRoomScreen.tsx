import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckCollectableStatus, useCheckProfileItemQuery } from '#/api/oblune/graphql/generated';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { CheckoutType, useCollectionBottomSheet } from '#/components/collectables/useCollectionBottomSheet';
import { PricedLabel } from '#/components/credits/PricedLabel';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useNavigateChatChannelDirect } from '#/hooks/chats/useNavigateChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useReadState } from '#/hooks/query/useReadState';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import type { ScreenProps } from '#/navigation/routes';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { transformCheckProfileItem } from '#/transformers/item/purchaseState';
import type { TrackItem } from '#/transformers/item/types';
import { InnerCircleAvatars } from './InnerCircleAvatars';
import { JoinBenefits } from './JoinBenefits';
import { TracksPreviewList } from './TracksPreviewList';
import { useJoinMemoryChatChannel } from './useJoinMemoryChatChannel';

/** The way into an artist's room: at once, or with one of their tracks. */
export function JoinArtistChatRoomScreen({ route, navigation }: ScreenProps<'JoinArtistChatRoom'>) {
  const { chatChannelExternalId, defaultImage } = route.params;
  const openChannel = useNavigateChatChannelDirect();
  const paddingBottom = useFormSheetBottomPadding(16);
  const [step, setStep] = useState<'welcome' | 'support'>('welcome');
  // A purchase closes the sheet and leads into the room; somebody who closed it themselves stays where they
  // are.
  const isCollecting = useRef(false);
  const join = useJoinMemoryChatChannel({
    chatChannelExternalId,
    onSuccess() {
      if (isCollecting.current || navigation.isFocused()) openChannel({ chatChannelExternalId });
    },
  });
  const hasFailed = useReadState(join.room) === 'failed';
  const closeToCollect = () => {
    isCollecting.current = true;
    navigation.goBack();
  };
  return (
    <View style={[styles.sheet, { paddingBottom }]}>
      <Appearing key={step} style={styles.blocks}>
        {hasFailed ? (
          <ErrorPlaceholder size="list" onRetry={() => join.room.refetch()} />
        ) : step === 'welcome' ? (
          <ChatRoomWelcome {...join} defaultImage={defaultImage} goToSupport={() => setStep('support')} />
        ) : (
          <ChatRoomSupport {...join} closeToCollect={closeToCollect} />
        )}
      </Appearing>
    </View>
  );
}

type Join = ReturnType<typeof useJoinMemoryChatChannel>;

interface WelcomeProps extends Join {
  defaultImage?: string | null;
  goToSupport(): void;
}

const Title = ({ icon, text }: { icon: string; text: string }) => (
  <OBText role="heading" variant="20BoldParagraph" align="center">
    <OBText variant="16RegularParagraph">{icon}</OBText>
    {text}
  </OBText>
);

function ChatRoomWelcome({
  chatChannel,
  joinChatRoom,
  isLoading,
  isGetting,
  defaultImage,
  goToSupport,
}: WelcomeProps) {
  const { t } = useLocalization();
  const isBusy = isGetting || isLoading;
  return (
    <>
      <InnerCircleAvatars defaultImage={defaultImage} loading={isGetting} chatChannel={chatChannel} />
      <View style={styles.texts}>
        <Title icon={t('joinChatRoom.welcome.title.icon')} text={t('joinChatRoom.welcome.title.text')} />
        <JoinBenefits action="Collect" artistName={chatChannel?.name} />
      </View>
      <View style={styles.buttons}>
        <ObluneMonoButton
          size="large"
          haptic="selection"
          colorVariant="secondary"
          label={t('joinChatRoom.welcome.collect')}
          disabled={isBusy}
          onPress={goToSupport}
          style={styles.button}
        />
        <ObluneMonoButton
          size="large"
          haptic="selection"
          label={t('joinChatRoom.welcome.join')}
          isLoading={isLoading}
          disabled={isBusy}
          onPress={() => void joinChatRoom()}
          style={styles.button}
        />
      </View>
    </>
  );
}

function ChatRoomSupport({
  chatChannel,
  joinChatRoom,
  isLoading,
  isGetting,
  closeToCollect,
}: Join & { closeToCollect(): void }) {
  const { t } = useLocalization();
  const [selectedTrack, setSelectedTrack] = useState<TrackItem | null>(null);
  const artistId = chatChannel?.metadata.artistProfileId;
  const isBusy = isGetting || isLoading;
  return (
    <>
      <View style={styles.texts}>
        <Title icon={t('joinChatRoom.support.title.icon')} text={t('joinChatRoom.support.title.text')} />
        <JoinBenefits action="Support" artistName={chatChannel?.name} />
      </View>
      {artistId && (
        <TracksPreviewList
          profileId={artistId}
          selectedTrack={selectedTrack}
          onSelectTrack={setSelectedTrack}
        />
      )}
      <View style={styles.choices}>
        <SupportTrackButton
          selectedTrack={selectedTrack}
          isLoading={isLoading}
          disabled={isBusy}
          onPress={closeToCollect}
          onCheckoutSuccess={() => void joinChatRoom()}
        />
        <PressableOpacity disabled={isBusy} hitSlop={14} onPress={() => void joinChatRoom()}>
          <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
            {t('joinChatRoom.support.skip')}
          </OBText>
        </PressableOpacity>
      </View>
    </>
  );
}

interface SupportProps {
  selectedTrack: TrackItem | null;
  isLoading: boolean;
  disabled: boolean;
  onPress(): void;
  onCheckoutSuccess(): void;
}

function SupportTrackButton({
  selectedTrack,
  isLoading,
  disabled,
  onPress,
  onCheckoutSuccess,
}: SupportProps) {
  const { t } = useLocalization();
  const { openPurchaseCollection, openClaimCollection } = useCollectionBottomSheet();
  const { itemId = 0, itemReleaseId = 0 } = selectedTrack ?? {};
  const check = useCheckProfileItemQuery(
    { itemId, itemReleaseId },
    { enabled: selectedTrack !== null, select: transformCheckProfileItem },
  );
  const press = () => {
    if (!selectedTrack) return;
    const collection = { item: selectedTrack, onSuccess: onCheckoutSuccess };
    // A free track can't be bought, nor be collected again.
    if (check.data?.status === CheckCollectableStatus.Collected) return onCheckoutSuccess();
    onPress();
    if (check.data?.status === CheckCollectableStatus.FreeVinyl) openClaimCollection(collection);
    else openPurchaseCollection({ ...collection, checkoutType: CheckoutType.InitialPurchase });
  };
  const text = t(`joinChatRoom.support.purchase.${selectedTrack ? 'label' : 'disabled'}`);
  return (
    <ObluneMonoButton
      haptic="selection"
      label={text}
      missing={selectedTrack ? undefined : t('joinChatRoom.support.missing')}
      isLoading={isLoading}
      disabled={disabled || check.isLoading}
      onPress={press}
      style={styles.support}
    >
      {selectedTrack && <PricedLabel text={text} price={selectedTrack.price} color={Color.BLACK_90_SOLID} />}
    </ObluneMonoButton>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 32, paddingHorizontal: 16 },
  blocks: { gap: 32 },
  texts: { gap: 16 },
  buttons: { flexDirection: 'row', gap: 8 },
  // Large texts need the room at the sides.
  button: { flex: 1, paddingHorizontal: 8 },
  choices: { alignItems: 'center', gap: 16 },
  support: { height: 40, paddingHorizontal: 20 },
});
