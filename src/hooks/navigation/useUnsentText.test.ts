import { renderHook } from '@testing-library/react';

import { isBusy } from '#/core/busy';
import { useUnsentText } from './useUnsentText';

it('keeps the app from starting again as long as there is text', () => {
  const { rerender, unmount } = renderHook(({ text }) => useUnsentText(text), {
    initialProps: { text: ' ' },
  });
  const states = [isBusy()];
  for (const text of ['Half a', 'Half a thought', '', 'Another']) {
    rerender({ text });
    states.push(isBusy());
  }
  unmount();
  expect([...states, isBusy()]).toEqual([false, true, true, false, true, false]);
});
