import { webAuthentication } from './index.web';

const returnAddress = webAuthentication.returnAddress('music');
const popup = { closed: false, location: { href: 'about:blank' }, close: () => void (popup.closed = true) };

const ask = () => webAuthentication.authorise({ url: 'https://service.test', returnAddress });

beforeEach(() => {
  popup.closed = false;
  popup.location.href = 'about:blank';
  // The browser opens a second page in the window of the first.
  jest.spyOn(globalThis, 'open').mockReturnValue(popup as unknown as Window);
});

it('gives the answer to the last request', async () => {
  const first = ask();
  const second = ask();
  expect(await first).toEqual({ type: 'cancel' });
  popup.location.href = `${returnAddress}?state=2`;
  expect(await second).toEqual({ type: 'success', url: `${returnAddress}?state=2` });
});

it('knows that the window was closed before the next press counts', async () => {
  const answer = ask();
  popup.close();
  globalThis.dispatchEvent(new Event('pointerdown'));
  const click = new Promise((resolve) => setTimeout(resolve, 0, 'still waiting'));
  expect(await Promise.race([answer, click])).toEqual({ type: 'cancel' });
});
