import { ChatAnalytics } from '#/services/chats/chatAnalytics';

export const useChatAnalytics = () => ChatAnalytics;
