import { render } from '@testing-library/react';
import { Provider } from 'jotai';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { FloatingMessageMenuDataAtom, type FloatingMessageMenuData } from '#/states/Chat/messageMenuAtoms';
import { ChannelFloatingMessageMenu } from './ChannelFloatingMessageMenu';

jest.mock('./MessageMenuLayer', () => ({ MessageMenuLayer: () => null }));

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
