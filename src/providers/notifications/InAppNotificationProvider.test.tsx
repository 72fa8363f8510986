import { act, fireEvent, renderHook, screen } from '@testing-library/react';

import { useInAppNotification } from '#/hooks/notifications/useInAppNotification';
import type { PushMessage } from '#/platform/push';
import { InAppNotificationProvider } from './InAppNotificationProvider';

/** Stands in for the banner, whose code comes later. */
jest.mock('#/platform/loading/laterPart', () => ({
  laterPart:
    () =>
    ({ onReply }: { onReply?: () => void }) =>
      jest.requireActual('react').createElement('button', { onClick: onReply }),
}));

const messageOf = (id: string): PushMessage => ({ id, data: { chatChannelExternalId: id } });

const mockSend = jest.fn();

jest.mock('#/hooks/chats/useSendChatChannelMessageSafe', () => ({
  useSendChatChannelMessageSafe: () => mockSend,
}));

const show = () => renderHook(useInAppNotification, { wrapper: InAppNotificationProvider }).result;

it('keeps a banner while its answer is typed, and a later one when that answer has been sent', async () => {
  let finishSending!: (outcome: 'sent') => void;
  mockSend.mockReturnValue(new Promise((resolve) => (finishSending = resolve)));
  const banners = show();
  const display = (id: string) => act(() => banners.current.displayNotification(messageOf(id)));

  display('first');
  fireEvent.click(screen.getByRole('button'));
  display('second');
  expect([banners.current.notification?.id, banners.current.showKeyboard]).toEqual(['first', true]);

  act(() => void banners.current.replyToMessage('Hello'));
  act(() => banners.current.dismissNotification());
  display('third');
  await act(async () => finishSending('sent'));
  expect(banners.current.notification?.id).toBe('third');
});

it('offers an answer to messages only, not to whatever else is about a chat', () => {
  const banners = show();
  const data = { ...messageOf('room').data, notificationType: 'CHAT_CHANNEL_JOIN_REQUEST' };
  act(() => banners.current.displayNotification({ id: 'request', data }));
  fireEvent.click(screen.getByRole('button'));
  expect(banners.current.showKeyboard).toBe(false);
});
