/** Browsers ignore such a question unless a press has led to it. */
export const useAskForNotifications = () => true;
