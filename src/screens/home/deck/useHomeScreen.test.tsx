import { act, renderHook } from '@testing-library/react';
import { Provider } from 'jotai';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { FocusedHomeCardIndex } from '#/states/Home/homeDeckAtoms';
import type { HomeCard } from '#/transformers/home/types';
import { HomeCardContext, type HomeCards } from './HomeCardContext';
import { useHomeScreen } from './useHomeScreen';

jest.useFakeTimers();

const index = () => AppAtomStore.get(FocusedHomeCardIndex);

function openDeck(count = 7) {
  AppAtomStore.set(FocusedHomeCardIndex, 0);
  const deck = {
    deck: {
      data: {
        cards: Array.from({ length: count }, (_, profileId) => ({ profileId }) as HomeCard),
        isOver: false,
      },
    },
    loadMoreCards: jest.fn(),
    addFriend: jest.fn(),
    skipFriend: jest.fn(),
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <Provider store={AppAtomStore}>
        <HomeCardContext value={deck as unknown as HomeCards}>{children}</HomeCardContext>
      </Provider>
    </SafeAreaInsetsContext>
  );
  const { result, unmount } = renderHook(useHomeScreen, { wrapper });
  const card = () => {
    const { activeCard, currentIndex, renderCard, add, skip } = result.current;
    const { props } = renderCard(activeCard, currentIndex, currentIndex > 0) as { props: any };
    return { ...props, onAdd: add, onSkip: skip };
  };
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  return { deck, card, wait, unmount };
}

it('loads more when five cards are left, and counts a double tap once', async () => {
  const { deck, card, wait } = openDeck();
  act(() => card().onSkip());
  expect(deck.loadMoreCards).not.toHaveBeenCalled();
  act(() => card().onSkip());
  expect(deck.skipFriend.mock.calls).toEqual([[0]]);
  wait(300);
  act(() => card().onSkip());
  expect(deck.loadMoreCards).toHaveBeenCalledTimes(1);
  expect(index()).toBe(2);
  act(() => card().rewind());
  expect(index()).toBe(1);
});

it('adds once, shows it, and moves on', () => {
  const { deck, card, wait } = openDeck();
  act(() => card().onAdd());
  expect(card().isAddingFriend).toBe(true);
  act(() => card().onAdd());
  wait(500);
  expect(deck.addFriend).toHaveBeenCalledTimes(1);
  expect([index(), card().isAddingFriend]).toEqual([1, false]);
});

it('stays when the screen closes while somebody is added', () => {
  const { card, wait, unmount } = openDeck();
  act(() => card().onAdd());
  unmount();
  wait(1000);
  expect(index()).toBe(0);
});

it('adds whom a quick message went to, if they are on screen', () => {
  const { deck, wait } = openDeck();
  const send = (receiverProfileId: number) =>
    act(() =>
      AppEventEmitter.emit(Events.QUICK_MESSAGE_SENT, { receiverProfileId, message: '', type: 'direct' }),
    );
  send(3);
  expect(deck.addFriend).not.toHaveBeenCalled();
  send(0);
  wait(500);
  expect(index()).toBe(1);
});
