import { keyboard } from '#/platform/keyboard';
import { openChatChannel, openOwnChatChannel, type ChannelToOpen } from '#/navigation/openChatChannel';
import { openInTab, openTab } from '#/navigation/openInTab';
import { rememberPlace } from '#/navigation/rememberPlace';

interface Room extends Omit<ChannelToOpen, 'onAborted' | 'isStillWanted'> {
  /** What the join sheet shows of a room without a picture. */
  defaultImage?: string | null;
}

/** A member sees the conversation, everybody else the sheet for joining. Which one follows from the id. */
const openRoom = ({ chatChannelExternalId, action = 'navigate', ...options }: Room) => {
  keyboard.dismiss();
  return openChatChannel(chatChannelExternalId, { ...options, action, isStillWanted: rememberPlace() });
};

export const useNavigateChatChannelSafe = () => openOwnChatChannel;
export const useNavigateArtistChatChannel = () => openRoom;
export const useNavigateCommunityChatChannel = () => openRoom;

interface KnownChannel extends Omit<ChannelToOpen, 'onAborted' | 'isStillWanted'> {
  streamChannelType?: string;
}

/** For a channel that the user is known to belong to: nothing is asked first. */
const openDirectly = ({ onBeforeNavigate, action = 'navigate', ...channel }: KnownChannel) => {
  onBeforeNavigate?.();
  openInTab('Channel', channel, { action });
};
export const useNavigateChatChannelDirect = () => openDirectly;

const openMessages = () =>
  void openTab('ChatsStack', { screen: 'MainChats', params: { screen: 'Messages' } });
const openRequests = () =>
  void openTab('ChatsStack', { screen: 'MainChats', params: { screen: 'Requests' } });
export const useNavigateChatChannelsMessages = () => openMessages;
export const useNavigateChatChannelsRequests = () => openRequests;
