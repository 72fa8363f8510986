import { queryClient } from './queryClient';
import { showChange } from './showChange';

it('leaves alone what was read after a change, while another one is still on its way', () => {
  queryClient.setQueryData(['replies'], { replies: 1 });
  const other = showChange([]);
  showChange([{ key: ['replies'], update: (data) => ({ ...data, isLiked: true }) }]).keep();
  queryClient.setQueryData(['replies'], { replies: 2, isLiked: true });
  other.keep();
  expect(queryClient.getQueryData(['replies'])).toEqual({ replies: 2, isLiked: true });
});
