import { isAxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

const TELLING_FIELDS = ['error', 'message', 'code', 'statusCode'];

const tellingPart = (body: unknown) =>
  typeof body === 'object' && body !== null
    ? Object.fromEntries(Object.entries(body).filter(([field]) => TELLING_FIELDS.includes(field)))
    : undefined;

/**
 * The same error, free of what was sent: headers carry tokens and bodies carry passwords, and errors end up
 * in logs. What callers decide by stays: the status, and what the backend said about the failure.
 */
export function withoutSecrets(error: unknown) {
  if (!isAxiosError(error)) return error;

  const { config, response } = error;
  error.config = config && ({ method: config.method, url: config.url } as InternalAxiosRequestConfig);
  error.request = undefined;
  // The event of a broken connection leads to the request through its target.
  Object.assign(error, { event: undefined });
  error.response =
    response &&
    ({
      status: response.status,
      statusText: response.statusText,
      data: tellingPart(response.data),
    } as AxiosResponse);
  return error;
}
