import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { Wheel } from './Wheel';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const YEARS = Array.from({ length: 50 }, (_, index) => String(1950 + index));

function YearWheel() {
  const [index, setIndex] = useState(0);
  return <Wheel label="Year" options={YEARS} index={index} onChange={setIndex} />;
}

const restAt = (y: number) => {
  const column = screen.getByRole('radiogroup').firstElementChild!;
  column.scrollTop = y;
  fireEvent.scroll(column);
  act(() => void jest.advanceTimersByTime(500));
};
const chosen = () => screen.getByRole('radio', { checked: true }).getAttribute('aria-label');

test('a tapped option stays chosen though the wheel falters on its way there; turned by hand, it follows', () => {
  render(<YearWheel />);
  fireEvent.click(screen.getByRole('radio', { name: '1960' }));
  restAt(4 * 40);
  expect(chosen()).toBe('1960');
  restAt(10 * 40);

  restAt(12 * 40 + 5);
  expect(chosen()).toBe('1962');
});

test('the chosen option stays chosen when it is tapped while the wheel turns away from it', () => {
  render(<YearWheel />);
  const column = screen.getByRole('radiogroup').firstElementChild!;
  column.scrollTop = 2 * 40;
  fireEvent.scroll(column);
  fireEvent.click(screen.getByRole('radio', { name: '1950' }));
  restAt(2 * 40);
  expect(chosen()).toBe('1950');
});

test('a mouse turns the wheel also while it is on its way to a tapped option', () => {
  render(<YearWheel />);
  fireEvent.click(screen.getByRole('radio', { name: '1960' }));
  fireEvent.wheel(screen.getByRole('radiogroup').firstElementChild!);
  restAt(7 * 40);
  expect(chosen()).toBe('1957');
});

test('a refused option is left again', () => {
  const turns: unknown[] = [];
  Element.prototype.scroll = (options) => void turns.push(options);
  render(<Wheel label="Year" options={YEARS} index={3} onChange={() => {}} />);
  turns.length = 0;
  restAt(5 * 40);
  expect(turns.at(-1)).toMatchObject({ top: 3 * 40 });
});
