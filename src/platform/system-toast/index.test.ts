import type { showSystemToast as showAndroidToast } from './index';

const mockShow = jest.fn();
jest.mock('react-native-web/dist/index', () => ({
  ToastAndroid: { show: (text: string) => mockShow(text), LONG: 1, SHORT: 0 },
}));
const { showSystemToast } = jest.requireActual<{ showSystemToast: typeof showAndroidToast }>('./index.ts');

it('shows nothing late that has been withdrawn while another toast was up', () => {
  jest.useFakeTimers();
  showSystemToast('first', { duration: 'long' });
  const withdraw = showSystemToast('second', { duration: 'long' });
  withdraw();
  showSystemToast('third', { duration: 'long' });
  jest.advanceTimersByTime(3000);
  expect(mockShow.mock.calls.map(([text]) => text)).toEqual(['first']);
  jest.advanceTimersByTime(1000);
  expect(mockShow.mock.calls.map(([text]) => text)).toEqual(['first', 'third']);
});
