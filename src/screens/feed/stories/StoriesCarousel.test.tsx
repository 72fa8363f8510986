import { render } from '@testing-library/react';

import { StoriesCarousel } from './StoriesCarousel';
import { useStoriesCarousel } from './storiesContexts';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ addListener: () => () => {} }) }));

function Watched({ name, index }: { name: string; index: number }) {
  return useStoriesCarousel().currentIndex === index && name;
}

it('stays with the person who is watched when others come or go, and shows what has changed there', () => {
  const carousel = (...names: string[]) => (
    <StoriesCarousel
      data={names.map((name) => ({ id: name[0]!, name }))}
      initialIndex={1}
      renderItem={({ item, index }) => <Watched name={item.name} index={index} />}
    />
  );
  const { container, rerender } = render(carousel('Jonas', 'Amara', 'Sofia'));
  rerender(carousel('Amara, unlocked', 'Sofia'));
  expect(container.textContent).toBe('Amara, unlocked');
});
