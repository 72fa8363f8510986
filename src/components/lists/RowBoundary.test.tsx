import { render } from '@testing-library/react';

import { RowBoundary } from './RowBoundary';

const Name = ({ of }: { of: { name: string } | null }) => <b>{of!.name}</b>;
const List = ({ rows }: { rows: ({ name: string } | null)[] }) =>
  rows.map((row, place) => (
    <RowBoundary key={place} of={row}>
      <Name of={row} />
    </RowBoundary>
  ));

test('a row that can’t be drawn is left out, until its place shows another', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const [ada, ben] = [{ name: 'Ada' }, { name: 'Ben' }];
  const { container, rerender } = render(<List rows={[ada, null]} />);
  expect(container.textContent).toBe('Ada');
  rerender(<List rows={[ada, ben]} />);
  expect(container.textContent).toBe('AdaBen');
});
