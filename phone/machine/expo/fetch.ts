import { Semaphore } from 'async-mutex';

import type { Device } from '../Device';
import type { Answer } from '../request';
import { later } from '../timers';
import { SharedObject } from './objects';

/** All that OkHttp lets into a header. */
const PRINTABLE = /^[\t\x20-\x7e]*$/;

/** Android sends no more requests at a time to one host; the others wait. */
const AT_A_TIME = 5;

interface Options {
  method: string;
  headers: [string, string][];
}

/** What stands behind the app's global `fetch`. */
export function createFetch({ network }: Device) {
  const places = new Semaphore(AT_A_TIME);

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
      const onStarted = (stop: () => void) => void (this.#stop = stop);
      const answer = await places.runExclusive(() =>
        network.request(url, { method, headers, body, onStarted }),
      );
      Object.assign(this.response, { answer, url });
      later(() => this.response.emit('readyForJSFinalization'));
    }
    async cancel() {
      this.#stop();
    }
  }
  return { NativeRequest, NativeResponse };
}
