import { render } from '@testing-library/react';

import { RowBoundary } from './RowBoundary';

type Row = { name: string } | null;

const Name = ({ of }: { of: Row }) => <b>{of!.name}</b>;

test.each([
  ['one of its parts fails', (row: Row) => <Name of={row} />],
  ['the row itself fails', (row: Row) => () => row!.name],
])('a row that can’t be drawn is left out, until its place shows another: %s', (_what, draw) => {
  jest.spyOn(console, 'error').mockImplementation();
  const list = (rows: Row[]) =>
    rows.map((row, place) => (
      <RowBoundary key={place} of={row}>
        {draw(row)}
      </RowBoundary>
    ));
  const [ada, ben] = [{ name: 'Ada' }, { name: 'Ben' }];
  const { container, rerender } = render(list([ada, null]));
  expect(container.textContent).toBe('Ada');
  rerender(list([ada, ben]));
  expect(container.textContent).toBe('AdaBen');
});
