import { act, fireEvent, render } from '@testing-library/react';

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

it('keeps a banner while its answer is typed, and a later one when that answer has been sent', async () => {
  let banners!: ReturnType<typeof useInAppNotification>;
  const Reader = () => {
    banners = useInAppNotification();
    return null;
  };
  let finishSending!: (outcome: 'sent') => void;
  mockSend.mockReturnValue(new Promise((resolve) => (finishSending = resolve)));
  const { getByRole } = render(
    <InAppNotificationProvider>
      <Reader />
    </InAppNotificationProvider>,
  );
  const display = (id: string) => act(() => banners.displayNotification(messageOf(id)));

  display('first');
  fireEvent.click(getByRole('button'));
  display('second');
  expect([banners.notification?.id, banners.showKeyboard]).toEqual(['first', true]);

  act(() => void banners.replyToMessage('Hello'));
  act(() => banners.dismissNotification());
  display('third');
  await act(async () => finishSending('sent'));
  expect(banners.notification?.id).toBe('third');
});
