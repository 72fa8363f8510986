import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ChatroomMemberRequestStatus } from '#/api/oblune/graphql/generated';
import { ObluneClientErrorType, ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { OBLUNE_ACTION_BUTTON_SIZE, ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { CHANNEL_VISIBILITY } from '#/components/chats/ChatChannelTypeBadge';
import { ObluneImage } from '#/components/images/ObluneImage';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { SheetScrollView } from '#/components/sheets/SheetScrollView';
import { ObluneButtonSkeleton } from '#/components/skeletons/ObluneButtonSkeleton';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useGetCommunityChatChannel } from '#/hooks/chats/useGetCommunityChatChannel';
import { useJoinChatChannel } from '#/hooks/chats/useJoinChatChannel';
import { useNavigateChatChannelDirect } from '#/hooks/chats/useNavigateChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { useToast } from '#/hooks/toast/useToast';
import type { ScreenProps } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import type { CommunityChatChannel } from '#/transformers/chat-channel/communityChatChannel';
import { JoinConditionsSection } from './JoinConditionsSection';
import { useRequestToJoinChatChannel } from './useRequestToJoinChatChannel';

/** Refetched each time it opens: a request may have been answered in the meantime. */
const NEVER_CACHED = { gcTime: 0, staleTime: 0 };

const isDeleted = (error: unknown) =>
  error instanceof ObluneHttpError && error.type === ObluneClientErrorType.ChatChannel_Deleted;

/** The way into a community channel: at once, or by a request. */
export function JoinCommunityChatChannelScreen({
  route,
  navigation,
}: ScreenProps<'JoinCommunityChatChannel'>) {
  const { t } = useLocalization();
  const { chatChannelExternalId } = route.params;
  const paddingBottom = useFormSheetBottomPadding(8);
  const query = useGetCommunityChatChannel({ chatChannelExternalId, queryOptions: NEVER_CACHED });
  const { data: channel, error } = query;
  if (!channel) {
    return (
      <View style={styles.notice}>
        {isDeleted(error) ? (
          <Placeholder role="alert" size="list" glyph="chatBubble" title={t('chat.channelDeleted.title')} />
        ) : (
          <Loaded of={query} size="list" waiting={<InvitationSkeleton />} empty={null} />
        )}
      </View>
    );
  }
  const hasConditions = !!channel.conditions?.groups.length;
  return (
    <View style={[styles.sheet, { paddingBottom }]}>
      <SheetScrollView style={styles.scrolling} contentContainerStyle={styles.parts}>
        <ChannelCard channel={channel} />
        {hasConditions ? (
          <JoinConditionsSection conditions={channel.conditions} />
        ) : (
          <VisibilityCard visibility={channel.visibility} />
        )}
      </SheetScrollView>
      <JoinButtons channel={channel} close={() => navigation.isFocused() && navigation.goBack()} />
    </View>
  );
}

function InvitationSkeleton() {
  const { t } = useLocalization();
  const paddingBottom = useFormSheetBottomPadding(8);
  return (
    <View role="progressbar" aria-label={t('labels.loading')} style={[styles.sheet, { paddingBottom }]}>
      <View style={[styles.scrolling, styles.parts]}>
        <View style={styles.channel}>
          <Skeleton width={80} height={80} radius={12} />
          <Skeleton width={160} height={24} />
          <Skeleton width={90} height={17} />
          <View style={styles.line} />
          <Skeleton width={240} height={34} />
        </View>
        <Skeleton height={52} radius={12} />
      </View>
      <View style={styles.buttons}>
        <ObluneButtonSkeleton width="100%" height={OBLUNE_ACTION_BUTTON_SIZE} />
        <ObluneButtonSkeleton width="100%" height={OBLUNE_ACTION_BUTTON_SIZE} />
      </View>
    </View>
  );
}

function ChannelCard({ channel }: { channel: CommunityChatChannel }) {
  const { t } = useLocalization();
  const { joined, visibility, picture, name, memberCount, description } = channel;
  const count = memberCount === 1 ? 'memberCountSingular' : 'memberCountPlural';
  return (
    <View style={styles.channel}>
      {!joined && visibility === 'private' && (
        <OBText color={Color.WHITE_50}>{t('joinCommunityChatChannel.subtitle')}</OBText>
      )}
      <ObluneImage source={picture} optimizedSize="sm" style={styles.picture} />
      <OBText role="heading" variant="20BoldParagraph" align="center">
        {name}
      </OBText>
      {memberCount !== null && (
        <OBText color={Color.WHITE_50}>
          {t(`joinCommunityChatChannel.${count}`, { count: memberCount })}
        </OBText>
      )}
      <View style={styles.line} />
      {!!description && <OBText align="center">{description}</OBText>}
    </View>
  );
}

function VisibilityCard({ visibility }: Pick<CommunityChatChannel, 'visibility'>) {
  const { t } = useLocalization();
  const { ground, color, Icon } = CHANNEL_VISIBILITY[visibility];
  const text = visibility === 'private' ? 'visibilityPrivate' : 'visibilityPublic';
  return (
    <View style={[styles.visibility, { backgroundColor: ground }]}>
      <Icon width={20} height={20} color={color} />
      <OBText variant="14BoldParagraph" color={color}>
        {t(`joinCommunityChatChannel.${text}`)}
      </OBText>
    </View>
  );
}

const { PENDING, REJECTED } = ChatroomMemberRequestStatus;

/** People who were turned down see the same as those who are still waiting. */
const isRequested = ({ joinRequestStatus }: CommunityChatChannel) =>
  joinRequestStatus === PENDING || joinRequestStatus === REJECTED;

function useJoining(channel: CommunityChatChannel) {
  const { t } = useLocalization();
  const { showToast } = useToast();
  const navigation = useNavigation();
  const { joinChatChannel, isJoining } = useJoinChatChannel();
  const openChannel = useNavigateChatChannelDirect();
  const { requestToJoin, isLoading: isRequesting } = useRequestToJoinChatChannel();
  const { externalChannelId: chatChannelExternalId, chatChannelId, chatChannelType: type } = channel;

  const open = () => openChannel({ chatChannelExternalId, action: 'push' });
  const join = async () => {
    const isJoined = await joinChatChannel({ chatChannel: { chatChannelExternalId, type } });
    // Somebody who has closed the sheet in the meantime stays where they are.
    if (!navigation.isFocused()) return;
    if (isJoined) open();
    else if (isJoined === false) {
      const title = t('joinCommunityChatChannel.joinError');
      showToast({ key: 'join-chat-channel-error', title, autodismiss: true });
    }
  };
  return {
    isBusy: isJoining || isRequesting,
    open,
    join: () => void join(),
    requestToJoin: () => void requestToJoin({ chatChannelId, chatChannelExternalId }),
  };
}

function JoinButtons({ channel, close }: { channel: CommunityChatChannel; close(): void }) {
  const { t } = useLocalization();
  const { isBusy, open, join, requestToJoin } = useJoining(channel);
  const { joined, visibility, conditions } = channel;
  const unmet = conditions?.satisfied === false ? t('joinCommunityChatChannel.missing') : undefined;

  const choose = () => {
    if (joined) return ['openChatButton', 'closeButton', open] as const;
    if (visibility === 'public') return ['joinButton', 'cancelButton', join, unmet] as const;
    if (isRequested(channel)) return ['requestSentButton', 'closeButton', requestToJoin] as const;
    return ['requestToJoinButton', 'declineButton', requestToJoin, unmet] as const;
  };
  const [main, other, act, missing] = choose();
  return (
    <View style={styles.buttons}>
      <ObluneActionButton
        haptic="selection"
        label={t(`joinCommunityChatChannel.${main}`)}
        isLoading={isBusy}
        missing={missing}
        disabled={main === 'requestSentButton'}
        onPress={act}
      />
      <ObluneActionButton
        haptic="selection"
        colorVariant="secondary"
        label={t(`joinCommunityChatChannel.${other}`)}
        onPress={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { minHeight: 200 },
  // As high as most rooms need, so that the sheet stays as it opened.
  sheet: { minHeight: 500, flexShrink: 1, paddingTop: 32, paddingHorizontal: 16 },
  scrolling: { flexGrow: 1, flexShrink: 1, marginBottom: 12 },
  parts: { flexGrow: 1, justifyContent: 'center', gap: 24 },
  channel: { alignItems: 'center', gap: 16 },
  picture: { width: 80, height: 80, borderRadius: 12, backgroundColor: Color.WHITE_10 },
  line: { alignSelf: 'stretch', height: 1, backgroundColor: Color.WHITE_10 },
  visibility: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 12,
    borderCurve: 'continuous',
  },
  buttons: { gap: 12 },
});
