import type { showSystemToast as showAndroidToast } from './index';

const show = jest.fn();
jest.mock('react-native', () => ({ ToastAndroid: { show, LONG: 1, SHORT: 0 } }));
const { showSystemToast } = jest.requireActual<{ showSystemToast: typeof showAndroidToast }>('./index.ts');

it('shows nothing late that has been withdrawn while another toast was up', () => {
  jest.useFakeTimers();
  showSystemToast('first', { duration: 'long' });
  const withdraw = showSystemToast('second', { duration: 'long' });
  withdraw();
  showSystemToast('third', { duration: 'long' });
  jest.advanceTimersByTime(3000);
  expect(show.mock.calls.map(([text]) => text)).toEqual(['first']);
  jest.advanceTimersByTime(1000);
  expect(show.mock.calls.map(([text]) => text)).toEqual(['first', 'third']);
});
