export interface DeepLinkEvent {
  deepLinkStatus: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  isDeferred: boolean;
  data: Record<string, string | undefined>;
}

export interface AttributionConfig {
  url: string;
  devKey: string;
  isDebug: boolean;
}

export interface InviteLink {
  templateId: string;
  channel: string;
  brandDomain: string;
  referrerImageUrl?: string;
  userParams: Record<string, unknown>;
}

export interface Attribution {
  onDeepLink(handler: (event: DeepLinkEvent) => void): void;
  /** Links of these domains carry their parameters at the service. */
  setLinkDomains(domains: string[]): Promise<unknown>;
  start(config: AttributionConfig): Promise<void>;
  /** The id by which the service knows this phone. */
  getDeviceId(deviceId: string): Promise<string>;
  createInviteLink(link: InviteLink): Promise<string>;
}
