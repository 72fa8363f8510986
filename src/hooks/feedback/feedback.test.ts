import { act } from '@testing-library/react';

import { useGetGridQuery } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import * as opening from '#/navigation/openOverTabs';
import { rememberPlace } from '#/navigation/rememberPlace';
import { storeReview } from '#/platform/store-review';
import { Analytics } from '#/services/analytics/Analytics';
import { remoteConfigService } from '#/services/remote-config/remoteConfigService';
import { AccessTokenAtom } from '#/states/Session/accessTokenAtom';
import {
  FeedbackHasBeenTriggeredOnceAtom,
  FeedbackTriggerAtom,
  HasAskedForFeedbackAtom,
  LastAppReviewPromptDateAtom,
  type AutomaticFeedbackTrigger,
} from '#/states/Feedback/feedbackAtoms';
import { signIn } from '#/states/testing/signIn';
import { useAppReviewPrompt } from './useAppReviewPrompt';
import { useUserFeedbackTrigger } from './useUserFeedbackTrigger';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/navigation/rememberPlace', () => ({ rememberPlace: jest.fn() }));

const { set, get } = AppAtomStore;
jest.spyOn(Analytics, 'trackEvent').mockReturnValue();
const openOverTabs = jest.spyOn(opening, 'openOverTabs').mockImplementation(() => undefined);
const profile = { id: 7, uuid: 'u', displayName: '', handle: '' };

beforeEach(() => {
  jest.clearAllMocks();
  queryClient.clear();
  set(AccessTokenAtom, 'token');
  signIn(1, profile);
  set(FeedbackTriggerAtom, null);
  set(FeedbackHasBeenTriggeredOnceAtom, false);
  set(HasAskedForFeedbackAtom, false);
});

interface Progress {
  owned?: number;
  placed?: number;
  remote?: object;
  hasAnswered?: boolean;
  hasGoneOn?: boolean;
}

it.each<[string, AutomaticFeedbackTrigger, Progress, boolean]>([
  ['enough tracks', 'collected_n_items', { owned: 3 }, true],
  ['enough tracks of somebody who has gone on', 'collected_n_items', { owned: 3, hasGoneOn: true }, false],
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
  [
    'a full wall of somebody who has answered',
    'added_n_items_to_grid',
    { placed: 15, hasAnswered: true },
    false,
  ],
  ['too few sessions', 'n_two_mins_sessions', {}, false],
])(
  'asks how the app is liked after progress: %s',
  async (_name, trigger, { owned, placed = 0, remote, hasAnswered = false, hasGoneOn = false }, expected) => {
    jest.mocked(rememberPlace).mockReturnValue(() => !hasGoneOn);
    jest.spyOn(remoteConfigService, 'getJsonValue').mockResolvedValue(remote);
    jest.mocked(obluneFetch).mockReturnValue((async () => {
      if (owned === undefined) throw new Error('No');
      return { ownedPaginatedItems: { total: owned } };
    }) as never);
    const vinyls = Array.from({ length: placed }, (_, position) => ({ position }));
    if (placed) queryClient.setQueryData(useGetGridQuery.getKey({ profileId: 7 }), { grid: { vinyls } });
    set(FeedbackHasBeenTriggeredOnceAtom, hasAnswered);

    const { askUserFeedbackIfPossible: ask } = renderAppHook(useUserFeedbackTrigger).result.current;
    await act(() => ask(trigger));
    await act(() => ask(trigger));
    expect(openOverTabs).toHaveBeenCalledTimes(expected ? 1 : 0);
    expect(get(FeedbackTriggerAtom)).toBe(expected ? trigger : null);
  },
);

it.each([
  [new Date(2026, 3, 1, 11, 59), false],
  [new Date(2026, 3, 1, 12), true],
])('asks for a review on 25 March at noon, though in vain, and again at %s: %s', async (now, expected) => {
  jest.useFakeTimers({ now: new Date(2026, 2, 25, 12) });
  jest.spyOn(storeReview, 'isAvailable').mockRejectedValue(new Error('No'));
  set(LastAppReviewPromptDateAtom, null);
  const first = renderAppHook(useAppReviewPrompt).result.current;
  expect(first.canRequestAppReview).toBe(true);
  await act(() => first.requestAppReview());

  jest.setSystemTime(now);
  expect(renderAppHook(useAppReviewPrompt).result.current.canRequestAppReview).toBe(expected);
  jest.useRealTimers();
});
