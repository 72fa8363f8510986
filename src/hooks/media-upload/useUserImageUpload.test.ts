import { act } from '@testing-library/react';

import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { imagePicker } from '#/platform/image-picker';
import { permissions } from '#/platform/permissions';
import * as mediaUpload from './mediaUpload';
import { useUserImageUpload } from './useUserImageUpload';

const showToast = jest.fn();
const onSuccess = jest.fn();
const uploadUserAsset = jest.fn();
const MEGABYTE = 1024 * 1024;
const picked = (sizeBytes: number) => ({ uri: 'blob:a', mimeType: 'image/png', sizeBytes });

const render = () =>
  renderAppHook(() => useUserImageUpload({ userAssetType: 'Profile', defaultImage: 'old', onSuccess }), {
    showToast,
  }).result;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(mediaUpload, 'createMediaUpload').mockReturnValue({ uploadUserAsset } as never);
});

it.each([
  ['a picture', picked(50 * MEGABYTE), 'new', 'new', null],
  ['a picture that can’t be uploaded', picked(1), undefined, 'old', 'uploadProfileImage.error'],
  ['a picture that is too large', picked(50 * MEGABYTE + 1), 'new', 'old', 'uploadProfileImage.tooLarge'],
  ['nothing', null, 'new', 'old', null],
  ['a faulty picker', new Error('Broken'), 'new', 'old', 'uploadProfileImage.error'],
])('handles %s', async (_name, pick, uploaded, image, toast) => {
  jest.spyOn(imagePicker, 'pickImage').mockImplementation(async () => {
    if (pick instanceof Error) throw pick;
    return pick;
  });
  uploadUserAsset.mockResolvedValue(uploaded);
  const result = render();

  await act(() => result.current.uploadLibrarySelectedImage());

  expect(result.current.imageProfile).toEqual({ image, isLoading: false });
  expect(onSuccess.mock.calls).toEqual(image === 'new' ? [['new']] : []);
  expect(showToast.mock.calls).toEqual(toast ? [[{ title: toast }]] : []);
});

it('opens no second picker, and no camera without permission', async () => {
  const pickImage = jest.spyOn(imagePicker, 'pickImage').mockResolvedValue(null);
  const result = render();
  await act(async () => {
    await Promise.all([
      result.current.uploadLibrarySelectedImage(),
      result.current.uploadLibrarySelectedImage(),
    ]);
  });
  expect(pickImage).toHaveBeenCalledTimes(1);

  jest.spyOn(permissions, 'request').mockResolvedValue({ status: 'denied', canAskAgain: false });
  await act(() => result.current.uploadCameraSelectedImage());
  expect(pickImage).toHaveBeenCalledTimes(1);
});

it('uploads a second picture beside the first, and keeps their order', async () => {
  jest.spyOn(imagePicker, 'pickImage').mockResolvedValue(picked(1));
  const answers: ((asset: string) => void)[] = [];
  uploadUserAsset.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const result = render();
  await act(async () => void result.current.uploadLibrarySelectedImage());
  await act(async () => void result.current.uploadLibrarySelectedImage());

  await act(async () => answers[1]!('second'));
  expect(onSuccess).not.toHaveBeenCalled();
  await act(async () => answers[0]!('first'));
  expect(onSuccess.mock.calls).toEqual([['first'], ['second']]);
  expect(result.current.imageProfile).toEqual({ image: 'second', isLoading: false });
});
