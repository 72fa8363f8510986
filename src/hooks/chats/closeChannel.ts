import { CommonActions, type NavigationState } from '@react-navigation/native';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { getTranslation } from '#/localization/translator';
import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import { showSuccessToast } from '#/services/toast/systemToasts';
import { PendingLeaveChannelsMapAtom } from '#/states/Chat/chatAtoms';
import { isPrivateChannel } from '#/transformers/chat-channel/channelKinds';
import { refreshMembership } from './roomMembership';
import { clearPendingLeaveChannel } from './usePendingLeaveChannels';

const SCREENS = new Set([
  'Channel',
  'ChannelMembers',
  'CommunityChannelMembers',
  'CommunityChannelPendingMembers',
]);

interface Route {
  name: string;
  params?: { chatChannelExternalId?: string; channelId?: string };
}

/** Takes what shows a channel out of all stacks, and leaves what was opened from there. Returns whether there was any. */
function closeIn(state: NavigationState | undefined, isAbout: (route: Route) => boolean): boolean {
  if (!state?.key) return false;
  const routes = state.routes.filter((route) => !isAbout(route));
  const isOpen = routes.length > 0 && routes.length < state.routes.length;
  if (isOpen)
    AppNavigationRef.dispatch({
      ...CommonActions.reset({ ...state, routes, index: routes.length - 1 }),
      target: state.key,
    });
  const isOpenBelow = routes.map((route) => closeIn(route.state as NavigationState | undefined, isAbout));
  return isOpen || isOpenBelow.includes(true);
}

/**
 * Nobody stays in a channel that they don't belong to any more. Whoever has it open, perhaps beneath something else, is
 * told why it closes.
 */
export function closeChannel(id: string, why: 'left' | 'removed' = 'left') {
  if (!AppNavigationRef.isReady()) return;
  const isAbout = ({ name, params = {} }: Route) =>
    SCREENS.has(name) && (params.chatChannelExternalId ?? params.channelId) === id;
  const wasOpen = closeIn(AppNavigationRef.getRootState(), isAbout);
  if (!wasOpen || isPrivateChannel(id)) return;

  const { data } = GetStreamClient.findChannel(id);
  showSuccessToast(getTranslation(`channel.${why}`, { name: data.name ?? '' }));
}

/** Listens until the returned function is called. */
export const followRemovals = () =>
  GetStreamClient.chat.on('member.removed', ({ member, user, channel_id }) => {
    if (!channel_id || member?.user_id !== GetStreamClient.chat.userId) return;
    closeChannel(channel_id, user?.id === member.user_id ? 'left' : 'removed');
    // Whoever leaves by themselves reads it again when that is done.
    if (!AppAtomStore.get(PendingLeaveChannelsMapAtom)[channel_id]) refreshMembership(false);
    // The conversation with somebody who was blocked may come back.
    clearPendingLeaveChannel(channel_id);
  }).unsubscribe;
