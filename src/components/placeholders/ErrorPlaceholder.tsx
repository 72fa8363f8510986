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
  onRetry?(): unknown;
  size?: PlaceholderSize;
}

/** A failure, explained by the state of the network. */
export function ErrorPlaceholder(props: ErrorPlaceholderProps) {
  const { t } = useLocalization();
  const title = explain(useNetwork());
  return (
    <GeneralErrorPlaceholder
      title={title ?? 'Something went wrong'}
      subtitle={title ? undefined : t('common.errors.didNotLoad')}
      {...props}
    />
  );
}
