import { act } from '@testing-library/react';
import { PixelRatio } from 'react-native';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { SnapchatShareBridge } from '#/platform/snapchat';
import { remoteConfigService } from '#/services/remote-config/remoteConfigService';
import { reportFailure } from '#/services/toast/reportFailure';
import { SnapchatShareEnabledAtom } from '#/states/Sharing/SnapchatShareEnabledAtom';
import { useShareOnSnapchat } from './useShareOnSnapchat';

jest.mock('#/platform/snapchat');
jest.mock('#/services/toast/reportFailure', () => ({ reportFailure: jest.fn() }));

const preview = jest.mocked(SnapchatShareBridge.shareToSnapchatPreview);
const camera = jest.mocked(SnapchatShareBridge.shareToSnapchatCamera);

async function shareBothWays(input: Parameters<typeof useShareOnSnapchat>[0], isEnabled?: boolean) {
  jest.spyOn(remoteConfigService, 'getBooleanValue').mockResolvedValue(isEnabled);
  AppAtomStore.set(SnapchatShareEnabledAtom, null);
  const { result } = renderAppHook(useShareOnSnapchat, { initialProps: input });
  await act(async () => {});
  await act(async () => {
    result.current.shareOnSnapchatPreview();
    result.current.shareOnSnapchatCamera();
  });
}

beforeEach(() => {
  jest.clearAllMocks();
  preview.mockResolvedValue();
  camera.mockResolvedValue();
});

it.each([
  ['the flag is off', 'cGlj', false],
  ['the flag is unset', 'cGlj', undefined],
  ['the picture is still being made', undefined, true],
])('shares nothing while %s', async (_name, imageBase64, isEnabled) => {
  await shareBothWays({ imageBase64 }, isEnabled);
  expect(preview).not.toHaveBeenCalled();
  expect(camera).not.toHaveBeenCalled();
});

it.each([
  [undefined, 300],
  [260, 260],
])('a sticker width of %s points is told in pixels', async (stickerWidth, points) => {
  await shareBothWays({ imageBase64: 'cGlj', caption: 'Beat me', stickerWidth }, true);
  const app = [expect.any(String), 'appName', 'cGlj'];
  expect(preview).toHaveBeenCalledWith(...app, 'Beat me');
  expect(camera).toHaveBeenCalledWith(...app, points * PixelRatio.get(), 'Beat me');
});

it('says so when Snapchat can’t be opened', async () => {
  camera.mockRejectedValue(new Error('The app is not installed'));
  await shareBothWays({ imageBase64: 'cGlj' }, true);
  expect(reportFailure).toHaveBeenCalledTimes(1);
});
