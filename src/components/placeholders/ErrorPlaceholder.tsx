import { useNetwork, type NetworkState } from '#/platform/network';
import { GeneralErrorPlaceholder } from './GeneralErrorPlaceholder';

/** While the system hasn't reported the network's state, the network isn't blamed. */
function toTitle({ isConnected, isInternetReachable }: NetworkState) {
  if (isConnected === false) return 'No Internet Connection';
  return isInternetReachable === false ? 'Internet is not reachable' : 'Something went wrong';
}

/** A failure, explained by the state of the network. */
export const ErrorPlaceholder = ({ onRetry }: { onRetry?(): unknown }) => (
  <GeneralErrorPlaceholder title={toTitle(useNetwork())} onRetry={onRetry} />
);
