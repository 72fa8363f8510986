import { links } from '#/platform/links';
import { inTime } from '#/utils/inTime';

export interface DeepLinkEvent {
  deepLinkStatus: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  isDeferred: boolean;
  data: Record<string, string | undefined>;
}

export interface AttributionConfig {
  url: string;
  devKey: string;
  appId: string;
  linkDomains: string[];
}

interface InviteLink {
  templateId: string;
  channel: string;
  brandDomain: string;
  referrerImageUrl?: string;
  userParams: Record<string, unknown>;
}

const PATIENCE_MS = 10_000;

let config: AttributionConfig | null = null;
let onDeepLink: (event: DeepLinkEvent) => void = () => {};

async function call<Answer>(path: string, body?: object): Promise<Answer> {
  if (!config?.url) throw new Error('The attribution service has no address');
  const { url, devKey } = config;
  return inTime(PATIENCE_MS, async (signal) => {
    const answer = await fetch(`${url}${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { 'Content-Type': 'application/json', 'X-Dev-Key': devKey },
      body: body && JSON.stringify(body),
      signal,
    });
    if (!answer.ok) throw new Error(`The attribution service answered with status ${answer.status}`);
    return (await answer.json()) as Answer;
  });
}

/** Links of the service's own domains carry their parameters at the service; all others speak for themselves. */
async function resolve(link: string) {
  try {
    const address = new URL(link);
    const isOwn = config?.linkDomains.some(
      (domain) => address.host === domain || address.host.endsWith(`.${domain}`),
    );
    const own = isOwn
      ? await call<Record<string, string>>(`/resolve?link=${encodeURIComponent(link)}`)
      : Object.fromEntries(address.searchParams);
    onDeepLink({
      deepLinkStatus: 'FOUND',
      isDeferred: false,
      data: {
        scheme: address.protocol.replace(':', ''),
        host: address.host,
        path: address.pathname,
        link,
        ...own,
      },
    });
  } catch {
    onDeepLink({ deepLinkStatus: 'ERROR', isDeferred: false, data: { link } });
  }
}

/** The attribution service over HTTP. */
export const attribution = {
  onDeepLink(handler: typeof onDeepLink) {
    onDeepLink = handler;
  },
  async start(next: AttributionConfig) {
    config = next;
    links.onOpen(resolve);
    const opening = await links.getInitial();
    if (opening) await resolve(opening);
  },
  getDeviceId: async (deviceId: string) => (await call<{ id: string }>('/device', { deviceId })).id,
  createInviteLink: async (link: InviteLink) => (await call<{ link: string }>('/links', link)).link,
};
