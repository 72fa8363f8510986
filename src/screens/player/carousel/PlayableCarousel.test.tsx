import { act, fireEvent, render } from '@testing-library/react';
import { Provider } from 'jotai';
import { createRef } from 'react';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { PlayerContext } from '#/states/Player/playerContextAtoms';
import type { TrackItem } from '#/transformers/item/types';
import { PlayableCarousel, type PlayableCarouselRef } from './PlayableCarousel';

const WIDTH = 100;
const track = (id: number) => ({ itemId: id, itemReleaseId: id, hash: `${id}`, artwork: '' }) as TrackItem;
const playlist = [1, 2, 3, 4].map(track);

test('where a command lets it rest chooses nothing, and where a person does plays', async () => {
  jest.useFakeTimers();
  jest.spyOn(AudioPlayerService, 'playPlaylist').mockResolvedValue();
  AppAtomStore.set(PlayerContext, { playlist, activePlayableIdx: 0 });
  const ref = createRef<PlayableCarouselRef>();
  const { container } = render(
    <Provider store={AppAtomStore}>
      <PlayableCarousel ref={ref} width={WIDTH} playlist={playlist} focused />
    </Provider>,
  );
  const list = container.firstElementChild!;
  const restAt = async (page: number) => {
    list.scrollLeft = page * WIDTH;
    fireEvent.scroll(list);
    await act(() => jest.advanceTimersByTimeAsync(500));
    return AppAtomStore.get(PlayerContext)?.activePlayableIdx;
  };

  await act(() => ref.current!.scrollToNext());
  await act(() => ref.current!.scrollToNext());
  expect(await restAt(1)).toBe(2);
  expect(await restAt(2)).toBe(2);
  expect(await restAt(3)).toBe(3);

  await act(() => ref.current!.scrollToPrevious());
  fireEvent.wheel(list);
  expect(await restAt(1)).toBe(1);

  await act(() => ref.current!.scrollToNext());
  fireEvent.pointerDown(list);
  expect(await restAt(3)).toBe(3);
});
