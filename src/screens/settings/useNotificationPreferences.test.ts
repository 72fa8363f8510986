import { act, waitFor } from '@testing-library/react';

import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { Analytics } from '#/services/analytics/Analytics';
import { keep } from '#/services/changes/kept';
import { signIn } from '#/states/testing/signIn';
import { changeNotificationPreferences } from './changeNotificationPreferences';
import { useNotificationPreferences } from './useNotificationPreferences';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/services/toast/systemToasts');

const OFF = [
  { friendRequestNotificationsEnabled: false },
  { privateMessageNotificationsEnabled: false },
] as const;

const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockImplementation(() => undefined);
const save = jest.fn();
let answerLoad: (preferences: object | null) => void;

const render = () => renderAppHook(useNotificationPreferences).result;

beforeEach(() => {
  queryClient.clear();
  trackEvent.mockClear();
  save.mockReset().mockResolvedValue({});
  signIn(1, { id: 7 });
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

it('saves all that waits, without what was refused meanwhile, and reports only what was accepted', async () => {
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
  await waitFor(() => expect(trackEvent).toHaveBeenCalledTimes(2));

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

it('sends each choice under an id of its own: what the backend has made before, it doesn’t make again', async () => {
  answerLoad({});
  const made = new Map<unknown, object>();
  jest.mocked(obluneFetch).mockImplementation((document, variables, options) => async () => {
    if (!String(document).includes('mutation')) return { profile: { notificationPreferences: {} } } as never;
    const id = options?.requestId;
    if (!made.has(id)) made.set(id, (variables as { input: object }).input);
    return {} as never;
  });
  const first = keep({
    kind: 'notification-preferences',
    id: 'friendRequestNotificationsEnabled',
    body: OFF[0],
  });
  made.set(first.requestId, OFF[0]);
  await Promise.all(OFF.map(changeNotificationPreferences));
  expect([...made.values()].at(-1)).toMatchObject(OFF[1]);
});
