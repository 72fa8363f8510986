import type { Query } from '@tanstack/react-query';

import { isNotFound } from '#/api/oblune/oblune-client/errors';
import { queryClient } from '#/core/query/queryClient';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useNetwork, type NetworkState } from '#/platform/network';
import { GeneralErrorPlaceholder } from './GeneralErrorPlaceholder';
import type { PlaceholderProps, PlaceholderSize } from './Placeholder';

/** While the system hasn't reported the network's state, the network isn't blamed. */
function explain({ isConnected, isInternetReachable }: NetworkState) {
  if (isConnected === false) return 'common.errors.offline';
  return isInternetReachable === false ? 'common.errors.unreachable' : null;
}

/** There is nothing to load, so that trying again would change nothing. */
export function NotFoundPlaceholder({ size }: { size?: PlaceholderSize }) {
  const { t } = useLocalization();
  return (
    <GeneralErrorPlaceholder
      title={t('common.errors.notFound')}
      subtitle={t('common.errors.notFoundWhy')}
      size={size}
    />
  );
}

export interface ErrorPlaceholderProps {
  /** What was answered, where it may be that there is nothing to load. */
  error?: unknown;
  onRetry?(): unknown;
  size?: PlaceholderSize;
  /** Said when the network isn't to blame. */
  texts?: Pick<PlaceholderProps, 'title' | 'subtitle'>;
}

/** A failure, explained by the state of the network. */
export function ErrorPlaceholder({ error, onRetry, size, texts }: ErrorPlaceholderProps) {
  const { t } = useLocalization();
  const offline = explain(useNetwork());
  const usual = { title: t('common.errors.wentWrong'), subtitle: t('common.errors.didNotLoad') };
  if (isNotFound(error)) return <NotFoundPlaceholder size={size} />;

  /** What kept this from loading has kept other parts of the screen as well, and is over for all of them. */
  const retry = () => {
    const answer = onRetry?.();
    const hasFailed = { type: 'active', predicate: ({ state }: Query) => state.status === 'error' } as const;
    void queryClient.refetchQueries(hasFailed, { cancelRefetch: false });
    return answer;
  };
  return (
    <GeneralErrorPlaceholder
      {...(offline ? { title: t(offline) } : (texts ?? usual))}
      size={size}
      onRetry={onRetry && retry}
    />
  );
}
