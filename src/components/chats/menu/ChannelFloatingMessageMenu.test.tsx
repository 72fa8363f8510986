import { act, render } from '@testing-library/react';
import { Provider } from 'jotai';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { FloatingMessageMenuDataAtom, type FloatingMessageMenuData } from '#/states/Chat/messageMenuAtoms';
import { ChannelFloatingMessageMenu } from './ChannelFloatingMessageMenu';

const mockLayer = jest.fn<null, [{ onClose(): void }]>(() => null);
jest.mock('./MessageMenuLayer', () => ({ MessageMenuLayer: (props: never) => mockLayer(props) }));

it('ends with its conversation, also when a session ends under it', () => {
  const { unmount } = render(
    <Provider store={AppAtomStore}>
      <ChannelFloatingMessageMenu />
    </Provider>,
  );
  AppAtomStore.set(FloatingMessageMenuDataAtom, {} as FloatingMessageMenuData);
  unmount();
  expect(AppAtomStore.get(FloatingMessageMenuDataAtom)).toBeNull();
});

it('stays open when a reaction from the last message’s menu is answered', () => {
  render(
    <Provider store={AppAtomStore}>
      <ChannelFloatingMessageMenu />
    </Provider>,
  );
  const open = (id: string) => {
    const menu = { pressed: { message: { id } } } as FloatingMessageMenuData;
    act(() => AppAtomStore.set(FloatingMessageMenuDataAtom, menu));
    return mockLayer.mock.lastCall![0].onClose;
  };
  const closeFirst = open('first');
  open('second');
  act(closeFirst);
  expect(AppAtomStore.get(FloatingMessageMenuDataAtom)).not.toBeNull();
  // One that was opened before the answer doesn't show the reaction.
  open('first');
  act(closeFirst);
  expect(AppAtomStore.get(FloatingMessageMenuDataAtom)).toBeNull();
});
