import { render } from '@testing-library/react';

import { MusicFeedList } from './MusicFeedList';

it('shows a post once that comes again with the next page', () => {
  const List = ({ data }: { data: { listKey: string }[] }) => data.map(({ listKey }) => listKey);
  const posts = ['a', 'b', 'b', 'c'].map((listKey) => ({ listKey }));
  const { container } = render(<MusicFeedList isActive data={posts} renderItem={null} Component={List} />);
  expect(container.textContent).toBe('abc');
});
