import { GraphqlRequestError } from '#/api/oblune/oblune-client/errors';
import { logContext } from '#/core/logger/logContext';
import { monitoring } from '#/platform/monitoring';
import { datadogTransport } from './datadogTransport';

const log = jest.spyOn(monitoring, 'log').mockResolvedValue();
const sent = () => log.mock.lastCall!;

test('a record tells who and what it is about, whatever the caller wrote there', () => {
  logContext.setProfileIdReader(() => 7);
  datadogTransport('warn', 'Slow', { profileId: 8, error: 'a text', count: 2 });
  expect(sent()).toEqual([
    'warn',
    'Slow',
    expect.objectContaining({ profileId: 7, platform: 'android', error: 'a text', count: 2 }),
    undefined,
  ]);
});

test('errors become plain records, and the first of them names the record', () => {
  const first = new TypeError('Broken', { cause: 'rust' });
  const second = new GraphqlRequestError({
    message: 'Refused',
    extensions: { code: 'FORBIDDEN', originalError: { statusCode: 403 } },
  } as never);
  datadogTransport('error', 'Failed', { reason: first, error: second });

  const [, , attributes, named] = sent();
  expect(named).toBe(first);
  expect(attributes).not.toHaveProperty('error');
  expect(attributes).toMatchObject({
    reason: { name: 'TypeError', message: 'Broken', cause: 'rust', stack: expect.stringContaining('Broken') },
    errorData: { errorType: 'GraphqlRequestError', message: 'Refused', statusCode: 403, code: 'FORBIDDEN' },
  });
});
