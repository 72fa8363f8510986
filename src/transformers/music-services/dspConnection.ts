import {
  DspConnectionStatus,
  type DspConnectionFragment,
  type DspConnectionProvider,
} from '#/api/oblune/graphql/generated';

/** How the user stands with one music service. */
export interface DspConnection {
  provider: DspConnectionProvider;
  status: DspConnectionStatus;
  /** The backend's words on the synchronisation, by field. */
  explain: Record<string, unknown> | null;
}

export const transformDspConnection = ({
  provider,
  status,
  explain,
}: DspConnectionFragment): DspConnection => ({ provider, status, explain: explain ?? null });

export const transformDefaultDspConnections = (providers: DspConnectionProvider[]): DspConnection[] =>
  providers.map((provider) => ({ provider, status: DspConnectionStatus.NOT_CONNECTED, explain: null }));
