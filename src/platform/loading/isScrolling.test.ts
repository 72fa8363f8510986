import { onceSeen } from './isScrolling';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('what flies past waits until the list slows down, and never comes once it has gone', () => {
  const list = document.body.appendChild(document.createElement('div'));
  const scroll = (pointsPerMs: number) => {
    jest.advanceTimersByTime(20);
    list.scrollTop += pointsPerMs * 20;
    list.dispatchEvent(new Event('scroll'));
  };
  const shown: string[] = [];

  scroll(0);
  onceSeen(() => shown.push('at rest'));
  scroll(3);
  onceSeen(() => shown.push('still there'));
  const callOff = onceSeen(() => shown.push('gone'));
  for (let event = 0; event < 20; event++) scroll(3);
  expect(shown).toEqual(['at rest']);

  callOff?.();
  scroll(0.5);
  jest.advanceTimersByTime(200);
  expect(shown).toEqual(['at rest', 'still there']);
});
