import type { Device } from '../Device';
import type { Answer } from '../request';
import { later } from '../timers';
import { SharedObject } from './objects';

/** All that OkHttp lets into a header. */
const PRINTABLE = /^[\t\x20-\x7e]*$/;

interface Options {
  method: string;
  headers: [string, string][];
}

/** What stands behind the app's global `fetch`. */
export function createFetch({ network }: Device) {
  class NativeResponse extends SharedObject {
    answer: Answer | null = null;
    url = '';
    redirected = false;
    bodyUsed = false;
    get status() {
      return this.answer?.status ?? -1;
    }
    get statusText() {
      return this.answer?.statusText ?? '';
    }
    get _rawHeaders() {
      return this.answer?.headers ?? [];
    }
    async text() {
      this.bodyUsed = true;
      return this.answer!.body.toString('utf8');
    }
  }
  class NativeRequest extends SharedObject {
    #stop = () => {};
    constructor(readonly response: NativeResponse) {
      super();
    }
    async start(url: string, { headers, method }: Options, body: Uint8Array | null) {
      const strange = headers.find(([, value]) => !PRINTABLE.test(value));
      if (strange) throw new Error(`Unexpected char in ${strange.join(': ')}`);
      const answer = await network.request(url, {
        method,
        headers,
        body,
        onStarted: (stop) => void (this.#stop = stop),
      });
      Object.assign(this.response, { answer, url });
      later(() => this.response.emit('readyForJSFinalization'));
    }
    async cancel() {
      this.#stop();
    }
  }
  return { NativeRequest, NativeResponse };
}
