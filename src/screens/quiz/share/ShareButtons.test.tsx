import { act, render, screen } from '@testing-library/react';

import { ShareAvailabilityProvider } from '#/providers/sharing/ShareAvailabilityProvider';
import { remoteConfigService } from '#/services/remote-config/remoteConfigService';
import { InstagramStoriesShareButton, SnapchatShareButton } from './ShareButtons';

const buttons = (
  <>
    <InstagramStoriesShareButton onPress={() => {}} />
    <SnapchatShareButton onPress={() => {}} />
  </>
);

it.each([
  [
    'both apps may be offered',
    true,
    <ShareAvailabilityProvider key="a">{buttons}</ShareAvailabilityProvider>,
    2,
  ],
  [
    'Snapchat is switched off',
    false,
    <ShareAvailabilityProvider key="b">{buttons}</ShareAvailabilityProvider>,
    1,
  ],
  ['nothing is known of the apps', true, buttons, 0],
])('%s', async (_name, isSnapchatOn, drawing, count) => {
  jest.spyOn(remoteConfigService, 'getBooleanValue').mockResolvedValue(isSnapchatOn);
  render(drawing);
  await act(async () => {});
  expect(screen.queryAllByRole('button')).toHaveLength(count);
});
