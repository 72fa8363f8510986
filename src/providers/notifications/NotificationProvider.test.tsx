import { act } from '@testing-library/react';

import { queryClient } from '#/core/query/queryClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { away } from '#/platform/app-state/awayStandIn';
import { permissions } from '#/platform/permissions';
import { registerPushDevice } from '#/services/notifications/pushDevice';
import { NotificationProvider } from './NotificationProvider';

jest.mock('#/services/notifications/pushDevice', () => ({ registerPushDevice: jest.fn() }));

const status = jest.spyOn(permissions, 'status').mockResolvedValue({ status: 'denied', canAskAgain: true });

test('pushes arrive once they are allowed in the system’s settings, also after somebody has signed out', async () => {
  renderAppHook(() => NotificationProvider({}));
  await act(async () => {});
  queryClient.clear();

  act(() => away.set(true));
  expect(registerPushDevice).not.toHaveBeenCalled();
  status.mockResolvedValue({ status: 'granted', canAskAgain: true });
  await act(async () => away.set(false));
  expect(registerPushDevice).toHaveBeenCalledTimes(1);
});
