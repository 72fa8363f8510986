import { request, type Request } from './request';

/** The address that the app knows the backend by. Port 41003 is another. */
const BACKEND = /\b127\.0\.0\.1:4100\b/;

export type Network = ReturnType<typeof createNetwork>;

export function createNetwork(origin: string, log: (line: string) => void) {
  const reach = (url: string) => url.replace(BACKEND, new URL(origin).host);
  return {
    isOnline: true,
    reach,
    async request(url: string, options?: Request) {
      if (!this.isOnline) throw new Error(`Unable to resolve host: ${url}`);
      const answer = await request(reach(url), options);
      if (answer.status >= 400) log(`${answer.status} ${options?.method ?? 'GET'} ${url}`);
      return answer;
    },
    /** What stands in the way of playing or showing this, or null. */
    async findFault(url: string) {
      if (!url.startsWith('http')) return null;
      const answer = await this.request(url).catch(() => null);
      return answer && answer.status < 400 ? null : `Source error (${answer?.status ?? 'no connection'})`;
    },
  };
}
