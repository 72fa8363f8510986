import { PLACES } from '../e2e/support/places';
import type { Walker } from './walk';

/** Has nothing to show to somebody who hasn't collected the release. */
const FOR_OWNERS = 'ShareItemModal';

/** Until a screen has shown what it reads. */
const SETTLED_MS = 250;
const PARTS = 2;
/** New each time: parameters that were carried out once are ignored. */
const atTheStart = () => ({ screen: 'MusicFeedStack', params: { screen: 'MainMusicFeed', pop: true } });

async function openPart(part: number, { phone, bridge, step }: Walker) {
  await phone.find('tab', 'Feed');
  const open = (name: string, place: readonly unknown[]) =>
    step(name, async () => {
      await bridge('navigate', ...place);
      await phone.wait(SETTLED_MS);
      if (name !== FOR_OWNERS && phone.all('alert', /^Something went wrong/).length > 0)
        throw new Error('Something could not be loaded');
    });
  for (const [index, [name, place]] of Object.entries(PLACES).entries()) {
    if (index % PARTS !== part) continue;
    await open(name, place);
    await bridge('navigate', 'MainTabs', atTheStart());
  }
  await open('ControlledUpdateForce', ['ControlledUpdateForce']);
}

/** Opens each screen for a moment; whatever throws, logs an error or can't be loaded fails the walk. */
export const EVERY_ROUTE = Array.from(
  { length: PARTS },
  (_, part) => (walker: Walker) => openPart(part, walker),
);
