import { CheckIsValidAccountHandleDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';

export type HandleStatus = 'available' | 'taken' | 'invalid';

/** What is sent: without the leading "=", in lower case. */
export const clearHandle = (text: string) => text.replaceAll('=', '').toLowerCase().trim();

export async function validateHandle(handle: string): Promise<HandleStatus> {
  const answer = await obluneFetch(CheckIsValidAccountHandleDocument, { handle })();
  const { success, message } = answer.checkIsValidAccountHandle;
  if (success) return 'available';
  return message === 'taken' ? 'taken' : 'invalid';
}

const operations = { clearHandle, validateHandle };

export const useAccountHandleValidation = () => operations;
