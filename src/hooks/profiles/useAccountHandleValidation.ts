import { CheckIsValidAccountHandleDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';

export type HandleStatus = 'available' | 'taken' | 'invalid';

/** What is sent: without the leading "=", in lower case. */
const clearHandle = (text: string) => text.replaceAll('=', '').toLowerCase().trim();

async function checkIsValidAccountHandle(handle: string) {
  const { checkIsValidAccountHandle: answer } = await obluneFetch(CheckIsValidAccountHandleDocument, {
    handle,
  })();
  return { success: answer.success ?? false, message: answer.message ?? 'invalid' };
}

async function validateHandle(handle: string): Promise<HandleStatus> {
  const { success, message } = await checkIsValidAccountHandle(handle);
  if (success) return 'available';
  return message === 'taken' ? 'taken' : 'invalid';
}

const operations = { clearHandle, validateHandle };

export const useAccountHandleValidation = () => operations;
