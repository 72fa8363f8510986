import { act, waitFor } from '@testing-library/react';

import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { Analytics } from '#/services/analytics/Analytics';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import { useNotificationPreferences } from './useNotificationPreferences';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/services/toast/systemToasts');

const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockImplementation(() => undefined);
const save = jest.fn();
let answerLoad: (preferences: object | null) => void;

const render = () => renderAppHook(useNotificationPreferences).result;

beforeEach(() => {
  queryClient.clear();
  trackEvent.mockClear();
  save.mockReset().mockResolvedValue({});
  AppAtomStore.set(UserDataAtom, {
    user: { id: 1, profiles: [{ id: 7, pictures: [] }] },
  } as unknown as UserData);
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

it('saves what waits at once, without what was refused meanwhile, and reports only what was accepted', async () => {
  const result = render();
  answerLoad({ artistReleaseNotificationsEnabled: null, feedPostLikesNotificationsEnabled: false });
  await waitFor(() => expect(result.current.query.data).toBeDefined());
  const { updateNotificationPreferences: update } = result.current;

  save.mockImplementationOnce(async () => {
    void update({ privateMessageNotificationsEnabled: false });
    void update({ feedPostMentionsNotificationsEnabled: false });
    throw new ObluneHttpError({ message: 'No' });
  });
  await act(() => update({ friendRequestNotificationsEnabled: false }).catch(() => {}));
  await waitFor(() => expect(trackEvent).toHaveBeenCalledTimes(1));

  expect(save).toHaveBeenCalledTimes(2);
  const { profileId, ...sent } = save.mock.calls[1][0].input;
  expect(profileId).toBe(7);
  expect(Object.keys(sent)).toHaveLength(15);
  expect(Object.keys(sent).filter((key) => !sent[key])).toEqual([
    'privateMessageNotificationsEnabled',
    'feedPostLikesNotificationsEnabled',
    'feedPostMentionsNotificationsEnabled',
  ]);
  const properties = trackEvent.mock.calls[0]![1]!;
  expect(Object.keys(properties)).toHaveLength(14);
  expect(properties).toMatchObject({
    private_messages: false,
    feed_post_likes: false,
    friend_requests: true,
    artist_releases: true,
  });
});
