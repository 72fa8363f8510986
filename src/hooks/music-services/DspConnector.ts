import type { DspConnectionProvider } from '#/api/oblune/graphql/generated';

export interface DspConnectResult {
  success: boolean;
}

/** Connects the user's account of one music service. It tells the outcome itself and never fails. */
export interface DspConnector {
  provider: DspConnectionProvider;
  connect(): Promise<DspConnectResult>;
  isAvailable: boolean;
  isConnecting: boolean;
}
