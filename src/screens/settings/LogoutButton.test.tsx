import { act, fireEvent, render, screen } from '@testing-library/react';

import { LocalizationContext } from '#/hooks/localization/useLocalization';
import { translator } from '#/localization/translator';
import { change } from '#/services/changes/change';
import { keep } from '#/services/changes/kept';
import { confirm } from '#/services/dialogs/confirm';
import { signIn } from '#/states/testing/signIn';
import { LogoutButton } from './LogoutButton';

jest.mock('#/services/dialogs/confirm', () => ({ confirm: jest.fn(async () => false) }));

test('whoever logs out is asked about an unpublished post, and reads of each loss once', async () => {
  jest.useFakeTimers();
  signIn(1);
  const never = () => new Promise<void>(() => {});
  const show = [{ key: ['Feed'], update: (feed: unknown) => feed }];
  keep({ kind: 'post', id: '1', body: {} as never });
  void change({ of: 'post', input: {}, waiting: { kind: 'post', id: '1' }, send: never, show });
  const isOff = { kind: 'notification-preferences', id: 'a', body: {} } as const;
  void change({ of: 'switch', input: {}, keep: isOff, send: never, show });
  void change({ of: 'like', input: {}, isRepeatable: true, send: never, show });

  render(
    <LocalizationContext value={{ i18n: translator, locale: 'en' }}>
      <LogoutButton />
    </LocalizationContext>,
  );
  fireEvent.click(screen.getByRole('button'));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  const message = jest.mocked(confirm).mock.calls[0]?.[0].message;
  expect(message?.split('\n').slice(1)).toEqual(['Your unpublished post', 'Your last changes']);
});
