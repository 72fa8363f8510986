import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useTimeout } from '#/hooks/animation/useTimeout';
import { useTrackProfileView } from '#/hooks/profiles/useTrackProfileView';
import { useSingleTap } from '#/hooks/state/useSingleTap';
import { FocusedHomeCardIndex } from '#/states/Home/homeDeckAtoms';
import type { HomeCard } from '#/transformers/home/types';
import { useHomeCardContext } from './HomeCardContext';
import { useHomeCardHeight } from './homeCardLayout';
import { MusicMeetProfileCard } from '../card/MusicMeetProfileCard';

const FEW_CARDS = 5;
const ADDED_MS = 500;
const NOBODY: HomeCard[] = [];

const { get, set } = AppAtomStore;
const moveBy = (step: number) => set(FocusedHomeCardIndex, (index) => Math.max(0, index + step));
const rewind = () => moveBy(-1);

/** What moves the deck, and how a card of it is drawn. */
export function useHomeScreen() {
  const { deck, loadMoreCards, skipFriend, addFriend } = useHomeCardContext();
  const cards = deck.data?.cards ?? NOBODY;
  const isNew = deck.data === undefined;
  const currentIndex = useAtomValue(FocusedHomeCardIndex);
  const homeCardHeight = useHomeCardHeight();
  const [isAddingFriend, setIsAddingFriend] = useState(false);
  const isLocked = useRef(false);
  const singleTap = useSingleTap();
  const startTimer = useTimeout();
  const activeCard = cards[currentIndex];

  const loadMoreAfter = (index: number) => {
    if (cards.length - 1 - index <= FEW_CARDS) loadMoreCards();
  };

  const skip = () => {
    if (isLocked.current) return;
    const index = get(FocusedHomeCardIndex);
    const card = cards[index];
    if (card) {
      moveBy(1);
      skipFriend(card.profileId);
    }
    loadMoreAfter(index);
  };

  const add = () => {
    const card = cards[get(FocusedHomeCardIndex)];
    if (isLocked.current || !card) return;
    isLocked.current = true;
    setIsAddingFriend(true);
    addFriend(card);
    startTimer(() => {
      isLocked.current = false;
      setIsAddingFriend(false);
      const index = get(FocusedHomeCardIndex);
      moveBy(1);
      loadMoreAfter(index);
    }, ADDED_MS);
  };

  const addAfterMessage = useEffectEvent((receiverProfileId: number) => {
    if (receiverProfileId === activeCard?.profileId) add();
  });
  useEffect(
    () =>
      AppEventEmitter.on(Events.QUICK_MESSAGE_SENT, ({ receiverProfileId }) =>
        addAfterMessage(receiverProfileId),
      ),
    [],
  );

  useEffect(() => {
    if (isNew) set(FocusedHomeCardIndex, 0);
  }, [isNew]);

  const { trackProfileHomeView } = useTrackProfileView();
  const activeKey = activeCard?.key;
  const reportView = useEffectEvent(() => {
    if (!activeCard) return;
    const { profileId: viewedProfileId, receivedAtISOString, contentType: cardType } = activeCard;
    trackProfileHomeView({ viewedProfileId, receivedAtISOString, cardType });
  });
  useEffect(() => reportView(), [activeKey]);

  const renderCard = (card: HomeCard | undefined, index: number, canRewind: boolean) =>
    card && (
      <MusicMeetProfileCard
        data={card}
        height={homeCardHeight}
        isFocused={index === currentIndex}
        isAddingFriend={isAddingFriend && index === currentIndex}
        rewind={canRewind ? rewind : undefined}
      />
    );

  return {
    cards,
    activeCard,
    currentIndex,
    homeCardHeight,
    renderCard,
    add,
    skip: () => singleTap(skip),
  };
}
