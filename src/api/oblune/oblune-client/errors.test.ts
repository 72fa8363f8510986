import { AxiosError, type AxiosResponse } from 'axios';

import {
  classifyGraphqlErrors,
  isDeviceBannedError,
  isFinalRefusal,
  isNotFound,
  isRefusal,
  isUnmade,
  ObluneHttpError,
} from './errors';

const business = (pair: string, message = '') => {
  const [obluneError, obluneCode] = pair.split(':');
  return { message, extensions: { code: 'BAD_USER_INPUT', obluneError, obluneCode } };
};

it.each([
  ['ChatRoomError:OPERATION_NOT_COMPLETED', 'CREATE failed', 'ChatChannel_CreationNotCompleted'],
  ['ChatRoomError:OPERATION_NOT_COMPLETED', 'Update failed', 'ChatChannel_OperationNotCompleted'],
  ['PurchaseError:CANT_PURCHASE_EXTERNALLY', 'recording FAILED: 7', 'Purchase_CollectionNotAvailable'],
  ['PurchaseError:CANT_PURCHASE_EXTERNALLY', 'Not for sale', 'Unexpected'],
  ['WaitlistError:ALREADY_EXISTS', '', 'UserAlreadyExistsError'],
  ['chatroomerror:CHAT_CHANNEL_DELETED', '', 'Unexpected'],
])('%s with "%s" is of type %s', (pair, message, type) => {
  expect(classifyGraphqlErrors([business(pair, message)])).toMatchObject({
    isObluneHttpError: true,
    type,
    context: {},
  });
});

it.each([
  [
    'the first entry decides',
    [business('A:B'), { message: 'No', extensions: { code: 'X' } }],
    'ObluneHttpError',
  ],
  [
    'an entry with a code',
    [{ message: 'No', path: ['a', 0], extensions: { code: 'X' } }],
    'GraphqlRequestError',
  ],
  ['an entry without a code', [{ message: 'No' }], 'GraphqlUnexpectedError'],
  ['an empty list', [], 'GraphqlUnexpectedError'],
  ['no list', { message: 'No' }, 'GraphqlUnexpectedError'],
  ['an entry that is null', [null], 'GraphqlUnexpectedError'],
])('%s', (_name, errors, name) => {
  expect(classifyGraphqlErrors(errors).name).toBe(name);
});

const httpError = (error: string, status?: number) =>
  new AxiosError('Refused', undefined, undefined, undefined, { data: { error }, status } as AxiosResponse);

it('recognises a banned device by the exact word in an HTTP answer', () => {
  expect(isDeviceBannedError(httpError('DEVICE_BANNED'))).toBe(true);
  expect(isDeviceBannedError(httpError('device_banned'))).toBe(false);
  expect(isDeviceBannedError(new Error('DEVICE_BANNED'))).toBe(false);
  expect(isDeviceBannedError(new ObluneHttpError(business('A:B')))).toBe(false);
});

it('takes “not found” for a refusal if the backend says it, and not a gateway that doesn’t find the backend', () => {
  const originalError = { statusCode: 404 };
  const unknown = classifyGraphqlErrors([{ message: 'No', extensions: { code: 'X', originalError } }]);
  const answers = [unknown, httpError('', 404), httpError('', 400)];
  expect(answers.map(isFinalRefusal)).toEqual([true, false, true]);
  // Screens ask again.
  expect(answers.map(isRefusal)).toEqual([true, false, true]);
  expect(answers.map(isNotFound)).toEqual([true, false, false]);
  expect(answers.map(isUnmade)).toEqual([true, true, true]);
});
