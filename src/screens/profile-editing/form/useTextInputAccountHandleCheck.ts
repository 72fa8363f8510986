import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { clearHandle, validateHandle } from '#/hooks/profiles/useAccountHandleValidation';
import { useDebouncedState } from '#/hooks/state/useDebouncedState';
import { ActiveProfile } from '#/states/User/userAtoms';

const REST_MS = 700;

/** Known as long as the field shows it. Offline it fails at once, or a save would wait for it. */
const checkOf = (handle: string) => ({
  queryKey: operationKey('CheckIsValidAccountHandle', { handle }),
  queryFn: () => validateHandle(handle),
  staleTime: Infinity,
  gcTime: 0,
  retry: false,
  networkMode: 'always' as const,
});

const isOwn = (handle: string) => handle === clearHandle(AppAtomStore.get(ActiveProfile)?.handle ?? '');

/** Resolves to why a handle can't be had, if it can't. */
export async function checkHandleIsValid(handle: string) {
  const status = isOwn(handle) ? 'available' : await queryClient.fetchQuery(checkOf(handle));
  return status === 'available' ? null : status;
}

/** What is typed, and what the backend says of it once typing pauses. */
export function useTextInputAccountHandleCheck(initialHandle: string) {
  const { value: text, setDebounced: setText, debouncedValue } = useDebouncedState(initialHandle, REST_MS);
  const handle = clearHandle(debouncedValue);
  const check = { ...checkOf(handle), enabled: !isOwn(handle), placeholderData: keepPreviousData };
  const { data } = useQuery(check);
  return { text, setText, status: isOwn(clearHandle(text)) ? undefined : data };
}
