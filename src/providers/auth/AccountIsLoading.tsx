import { useReadState, type Read } from '#/hooks/query/useReadState';
import { StartIsLoading } from '#/providers/api/StartIsLoading';
import { StartFailed } from './StartFailed';

/** Somebody is signed in, and the app doesn't know yet who. */
export const AccountIsLoading = ({ account }: { account: Read<unknown> }) =>
  useReadState(account) === 'failed' ? <StartFailed onRetry={account.refetch} /> : <StartIsLoading />;
