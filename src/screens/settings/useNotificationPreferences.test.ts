import { act, waitFor } from '@testing-library/react';

import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import * as user from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { useNotificationPreferences } from './useNotificationPreferences';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockImplementation(() => undefined);
const save = jest.fn();
let answerLoad: (preferences: object | null) => void;

const render = () => renderAppHook(useNotificationPreferences).result;

beforeEach(() => {
  queryClient.clear();
  trackEvent.mockClear();
  save.mockReset().mockResolvedValue({});
  jest.spyOn(user, 'useActiveProfileId').mockReturnValue(7);
  const load = new Promise((resolve) => {
    answerLoad = (notificationPreferences) =>
      resolve({ profile: notificationPreferences && { notificationPreferences } });
  });
  jest
    .mocked(obluneFetch)
    .mockImplementation((document, variables) =>
      String(document).includes('mutation') ? () => save(variables) : () => load as never,
    );
});

it('saves nothing when the choices could not be read', async () => {
  const result = render();
  answerLoad(null);
  await waitFor(() => expect(result.current.query.data).toBeDefined());
  const update = () =>
    result.current.updateNotificationPreferences({ privateMessageNotificationsEnabled: false });
  await act(() => expect(update()).rejects.toThrow('Nothing has been loaded yet'));
  expect(save).not.toHaveBeenCalled();
});

it('builds each save on the last accepted one and reports only those', async () => {
  const result = render();
  answerLoad({ artistReleaseNotificationsEnabled: null, feedPostLikesNotificationsEnabled: false });
  await waitFor(() => expect(result.current.query.data).toBeDefined());
  const { updateNotificationPreferences: update } = result.current;

  save.mockResolvedValueOnce({}).mockRejectedValueOnce(new ObluneHttpError({ message: 'No' }));
  await act(() =>
    Promise.allSettled([
      update({ privateMessageNotificationsEnabled: false }),
      update({ friendRequestNotificationsEnabled: false }),
      update({ feedPostMentionsNotificationsEnabled: false }),
    ]),
  );

  const { profileId, ...sent } = save.mock.calls[2][0].input;
  expect(profileId).toBe(7);
  expect(Object.keys(sent)).toHaveLength(15);
  expect(Object.keys(sent).filter((key) => !sent[key])).toEqual([
    'privateMessageNotificationsEnabled',
    'feedPostLikesNotificationsEnabled',
    'feedPostMentionsNotificationsEnabled',
  ]);
  expect(trackEvent).toHaveBeenCalledTimes(2);
  const properties = trackEvent.mock.calls[1]![1]!;
  expect(Object.keys(properties)).toHaveLength(14);
  expect(properties).toMatchObject({
    private_messages: false,
    feed_post_likes: false,
    friend_requests: true,
    artist_releases: true,
  });
});
