import type { Bridge, Phone } from '../Phone';
import { walk } from '../walk';

const STREETS = { itemId: 3002, itemReleaseId: 53_002 };
const LAST_PLACE = { position: 13 };

async function buyAlbum(phone: Phone, bridge: Bridge) {
  await bridge('navigate', 'AlbumItem', STREETS);
  await phone.press('button', 'Collect Album, 45 credits');
  await phone.press('button', '60 credits');
  await phone.press('button', 'Checkout Now');
  await phone.find('button', 'Share your support');
  // The checkout covers it for a moment.
  await phone.wait(3000);
  await phone.press('button', 'Close');
  await phone.find('heading', /working well for you/);
  await phone.press('button', 'Close');
}

walk(
  'an album is collected, and a track hung on the wall',
  { as: 'ravi@oblune.test' },
  async ({ phone, bridge, step }) => {
    await step('the album is bought', async () => {
      await phone.find('tab', 'Feed');
      await buyAlbum(phone, bridge);
      await phone.find('button', 'Support More');
    });
    await step('the free place gets a track', async () => {
      await bridge('navigate', 'EditGrid');
      await phone.press('button', `Free, place ${LAST_PLACE.position + 1}`);
      await phone.press('button', /Echo/);
      await phone.find('button', /^Echo, Deep Larder, place 14$/);
    });
    await step('a track is downloaded', async () => {
      await phone.press('button', 'More for Last Train Home');
      await phone.press('button', 'Download');
      await phone.press('button', 'More for Last Train Home');
      await phone.find('button', 'Remove');
    });
  },
);

walk('an album is paid once when its answer is lost', { as: 'ravi@oblune.test' }, async (use) => {
  const { phone, bridge, control, step } = use;
  await step('the backend doesn’t know a request that comes again', async () => {
    await phone.find('tab', 'Feed');
    await control('request-keys', { areIgnored: true });
    await control('next', { operation: 'PurchaseItemRelease', answer: 'lose' });
    await buyAlbum(phone, bridge);
    await bridge('navigate', 'EarnCredits', { source: 'userMenu' });
    await phone.see('180');
  });
});
