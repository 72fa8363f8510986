import { useRef } from 'react';

import { DspConnectionStatus, type DspConnectionProvider } from '#/api/oblune/graphql/generated';
import type { DspConnectResult } from './DspConnector';
import { showConnection } from './showConnection';
import { useDspConnectors } from './useDspConnectors';

export function useDspConnect() {
  const connectors = useDspConnectors();
  const running = useRef(new Map<DspConnectionProvider, Promise<DspConnectResult>>());

  const connect = (provider: DspConnectionProvider): Promise<DspConnectResult> => {
    const connector = connectors[provider];
    if (!connector?.isAvailable) return Promise.resolve({ success: false });

    // While the service's page is open, a second press would only get in its way.
    const started = running.current.get(provider);
    if (started) return started;
    const connectAndShow = async () => {
      const result = await connector.connect();
      if (result.success) showConnection(provider, DspConnectionStatus.CONNECTED);
      return result;
    };
    const connecting = connectAndShow().finally(() => running.current.delete(provider));
    running.current.set(provider, connecting);
    return connecting;
  };

  return {
    connect,
    isPending: Object.values(connectors).some(({ isConnecting }) => isConnecting),
    getIsPending: (provider: DspConnectionProvider) => connectors[provider]?.isConnecting ?? false,
  };
}
