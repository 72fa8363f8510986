import { links } from '#/platform/links';
import { inTime } from '#/utils/inTime';
import type { Attribution, AttributionConfig, DeepLinkEvent } from './types';

const PATIENCE_MS = 10_000;

let config: AttributionConfig | null = null;
let linkDomains: string[] = [];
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

async function resolve(link: string) {
  try {
    const address = new URL(link);
    const isOwn = linkDomains.some(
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

/** Attribution by the local backend. Without an address links still lead into the app. */
export const attribution: Attribution = {
  onDeepLink(handler) {
    onDeepLink = handler;
  },
  async setLinkDomains(domains) {
    linkDomains = domains;
  },
  async start(next) {
    config = next;
    links.onOpen(resolve);
    const opening = await links.getInitial();
    if (opening) await resolve(opening);
  },
  getDeviceId: async (deviceId) => (await call<{ id: string }>('/device', { deviceId })).id,
  createInviteLink: async (link) => (await call<{ link: string }>('/links', link)).link,
};
