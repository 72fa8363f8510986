import { openInTab } from './openInTab';

/** For links and pushes, which know a channel by its id alone. */
export const openChatChannel = (chatChannelExternalId: string) =>
  openInTab('Channel', { chatChannelExternalId }, { action: 'push' });
