import { isNotFound } from '#/api/oblune/oblune-client/errors';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useNetwork, type NetworkState } from '#/platform/network';
import { GeneralErrorPlaceholder } from './GeneralErrorPlaceholder';
import type { PlaceholderSize } from './Placeholder';

/** While the system hasn't reported the network's state, the network isn't blamed. */
function explain({ isConnected, isInternetReachable }: NetworkState) {
  if (isConnected === false) return 'No Internet Connection';
  return isInternetReachable === false ? 'Internet is not reachable' : null;
}

interface ErrorPlaceholderProps {
  /** What was answered, where it may be that there is nothing to load. */
  error?: unknown;
  onRetry?(): unknown;
  size?: PlaceholderSize;
}

/** A failure, explained by the state of the network. */
export function ErrorPlaceholder({ error, ...props }: ErrorPlaceholderProps) {
  const { t } = useLocalization();
  const title = explain(useNetwork());
  if (isNotFound(error)) {
    return (
      <GeneralErrorPlaceholder
        title={t('common.errors.notFound')}
        subtitle={t('common.errors.notFoundWhy')}
        size={props.size}
      />
    );
  }
  return (
    <GeneralErrorPlaceholder
      title={title ?? 'Something went wrong'}
      subtitle={title ? undefined : t('common.errors.didNotLoad')}
      {...props}
    />
  );
}
