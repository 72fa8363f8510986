import { act, renderHook } from '@testing-library/react';

import { useGetGridQuery } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import * as opening from '#/navigation/openOverTabs';
import { storeReview } from '#/platform/store-review';
import { Analytics } from '#/services/analytics/Analytics';
import { remoteConfigService } from '#/services/remote-config/remoteConfigService';
import { AccessTokenAtom } from '#/states/Session/accessTokenAtom';
import {
  FeedbackHasBeenTriggeredOnceAtom,
  FeedbackTriggerAtom,
  HasAskedForFeedbackAtom,
  type AutomaticFeedbackTrigger,
} from '#/states/Feedback/feedbackAtoms';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import { useAppReviewPrompt } from './useAppReviewPrompt';
import { useFeedbackAnalytics } from './useFeedbackAnalytics';
import { useUserFeedbackTrigger } from './useUserFeedbackTrigger';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'device-1' }));
jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

const { set, get } = AppAtomStore;
const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockImplementation(() => undefined);
const openOverTabs = jest.spyOn(opening, 'openOverTabs').mockImplementation(() => undefined);
const profile = { id: 7, uuid: 'u', displayName: '', handle: '' };
const signIn = (profiles: object[] = [profile]) =>
  set(UserDataAtom, { user: { id: 1, profiles } } as unknown as UserData);

beforeEach(() => {
  jest.clearAllMocks();
  set(AccessTokenAtom, 'token');
  signIn();
  set(FeedbackTriggerAtom, null);
  set(FeedbackHasBeenTriggeredOnceAtom, false);
  set(HasAskedForFeedbackAtom, false);
});

it('sends the feedback of a profile without a name, and says when there is no profile', () => {
  const { trackFeedbackSendFeedbackSubmittedEvent: submit } = renderHook(useFeedbackAnalytics).result.current;
  expect(submit({ feedback_message: ' ' })).toBe(true);
  expect(trackEvent).toHaveBeenCalledWith(
    'Feedback SendFeedbackSubmitted',
    expect.objectContaining({ profile_id: 7, user_id: 1, feedback_message: ' ' }),
  );

  signIn([]);
  expect(submit({ feedback_message: ' ' })).toBe(false);
  expect(trackEvent).toHaveBeenCalledTimes(1);
});

it.each<[string, AutomaticFeedbackTrigger, { owned?: number; placed?: number; remote?: object }, boolean]>([
  ['enough tracks', 'collected_n_items', { owned: 3 }, true],
  ['too few tracks', 'collected_n_items', { owned: 2 }, false],
  ['tracks that nobody could count', 'collected_n_items', {}, false],
  ['a full enough wall', 'added_n_items_to_grid', { placed: 7 }, true],
  [
    'a wall below its remote threshold',
    'added_n_items_to_grid',
    { placed: 7, remote: { added_n_items_to_grid: 8 } },
    false,
  ],
  ['a wall that is not loaded', 'added_n_items_to_grid', {}, false],
  ['too few sessions', 'n_two_mins_sessions', {}, false],
])(
  'asks how the app is liked after progress: %s',
  async (_name, trigger, { owned, placed, remote }, expected) => {
    jest.spyOn(remoteConfigService, 'getJsonValue').mockResolvedValue(remote);
    jest.mocked(obluneFetch).mockReturnValue((async () => {
      if (owned === undefined) throw new Error('No');
      return { ownedPaginatedItems: { total: owned } };
    }) as never);
    const vinyls = placed && Array.from({ length: placed }, (_, position) => ({ position }));
    queryClient.setQueryData(useGetGridQuery.getKey({ profileId: 7 }), vinyls && { grid: { vinyls } });

    const { askUserFeedbackIfPossible: ask } = renderHook(useUserFeedbackTrigger).result.current;
    await act(() => ask(trigger));
    await act(() => ask(trigger));
    expect(openOverTabs).toHaveBeenCalledTimes(expected ? 1 : 0);
    expect(get(FeedbackTriggerAtom)).toBe(expected ? trigger : null);
  },
);

it('asks nobody who has answered before', async () => {
  set(FeedbackHasBeenTriggeredOnceAtom, true);
  queryClient.setQueryData(useGetGridQuery.getKey({ profileId: 7 }), {
    grid: { vinyls: Array.from({ length: 15 }, (_, position) => ({ position })) },
  });
  const { askUserFeedbackIfPossible } = renderHook(useUserFeedbackTrigger).result.current;
  await act(() => askUserFeedbackIfPossible('added_n_items_to_grid'));
  expect(openOverTabs).not.toHaveBeenCalled();
});

it('lets a week pass between two requests for a review, also after a failed one', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 25, 12), doNotFake: ['queueMicrotask'] });
  jest.spyOn(storeReview, 'isAvailable').mockRejectedValue(new Error('No'));
  const { result, rerender } = renderHook(useAppReviewPrompt);
  expect(result.current.canRequestAppReview).toBe(true);
  await act(() => result.current.requestAppReview());
  const isAllowed = (time: Date) => {
    jest.setSystemTime(time);
    act(() => result.current.setLastAppReviewPromptDate((date) => date));
    rerender();
    return renderHook(useAppReviewPrompt).result.current.canRequestAppReview;
  };
  expect([isAllowed(new Date(2026, 3, 1, 11)), isAllowed(new Date(2026, 3, 1, 12))]).toEqual([false, true]);
  jest.useRealTimers();
});
