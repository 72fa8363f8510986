import { Buffer } from 'node:buffer';
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

import type { Device, NativeModule } from '../Device';
import type { Answer } from '../request';
import { createSockets } from '../sockets';

const BOUNDARY = 'fake-phone-boundary';

interface Blob {
  blobId: string;
  offset?: number;
  size?: number;
  type?: string;
}

type Headers = [string, string][];

interface Part {
  headers: Headers;
  string?: string;
  uri?: string;
}

interface Body {
  string?: string;
  base64?: string;
  blob?: Blob;
  formData?: Part[];
}

function joinParts(parts: Part[]) {
  const pieces = parts.flatMap(({ headers, string, uri }) => [
    Buffer.from(`--${BOUNDARY}\r\n${headers.map(([name, value]) => `${name}: ${value}\r\n`).join('')}\r\n`),
    uri === undefined ? Buffer.from(string ?? '') : readFileSync(fileURLToPath(uri)),
    Buffer.from('\r\n'),
  ]);
  return Buffer.concat([...pieces, Buffer.from(`--${BOUNDARY}--\r\n`)]);
}

const withBoundary = (headers: Headers): Headers => [
  ...headers.filter(([name]) => !/^content-type$/i.test(name)),
  ['Content-Type', `multipart/form-data; boundary=${BOUNDARY}`],
];

/** Then Android sends the request again, unless `modules/requests` has told it not to. */
const isCutOff = (error: { code?: string }) => error.code === 'ECONNRESET';

/** Requests, web sockets, and the bytes that the script only holds by name. */
export function createNetworkingModules({
  network,
  timers,
  tell,
  world,
}: Device): Record<string, NativeModule> {
  const blobs = new Map<string, Buffer>();
  const requests = new Map<number, (reason: 'aborted' | 'timeout') => void>();
  const socket = createSockets(tell);
  world.dropSockets = () => socket({ do: 'drop' });

  const read = ({ blobId, offset = 0, size }: Blob) =>
    (blobs.get(blobId) ?? Buffer.alloc(0)).subarray(offset, size === undefined ? undefined : offset + size);

  const toBytes = ({ string, base64, blob, formData }: Body) => {
    if (string !== undefined) return string;
    if (base64 !== undefined) return Buffer.from(base64, 'base64');
    if (blob) return read(blob);
    return formData && joinParts(formData);
  };

  function keep(bytes: Buffer) {
    const blobId = randomUUID();
    blobs.set(blobId, bytes);
    return { blobId, offset: 0, size: bytes.length };
  }

  function deliver(id: number, url: string, { status, headers, body }: Answer, type: string) {
    tell('didReceiveNetworkResponse', [id, status, Object.fromEntries(headers), url]);
    const data = type === 'blob' ? keep(body) : body.toString(type === 'base64' ? 'base64' : 'utf8');
    tell('didReceiveNetworkData', [id, data]);
    tell('didCompleteNetworkResponse', [id, null, false]);
  }

  async function send(
    method: string,
    url: string,
    id: number,
    headers: Headers,
    data: Body | null,
    responseType: string,
    _isIncremental: boolean,
    timeout: number,
  ) {
    let end = () => {};
    let ended: string | null = null;
    const stop = (reason: string) => {
      ended = reason;
      end();
    };
    requests.set(id, stop);
    const timer = timeout > 0 ? timers.setTimeout(() => stop('timeout'), timeout) : 0;
    try {
      const sent = /^(get|head)$/i.test(method) ? null : data;
      const needsType = sent?.string !== undefined || sent?.base64 !== undefined;
      if (needsType && !headers.some(([name]) => /^content-type$/i.test(name))) {
        throw new Error('Payload is set but no content-type header specified');
      }
      const body = sent ? toBytes(sent) : undefined;
      const request = () =>
        network.request(url, {
          method,
          headers: data?.formData ? withBoundary(headers) : headers,
          body,
          onStarted: (cancel) => void (end = cancel),
        });
      const isSentOnce = headers.some(([name]) => /^idempotency-key$/i.test(name));
      const answer = await request().catch((error) => {
        if (ended || isSentOnce || !isCutOff(error)) throw error;
        return request();
      });
      if (body) tell('didSendNetworkData', [id, body.length, body.length]);
      deliver(id, url, answer, responseType);
    } catch (error: any) {
      if (ended !== 'aborted') tell('didCompleteNetworkResponse', [id, error.message, ended === 'timeout']);
    } finally {
      timers.clearTimeout(timer);
      requests.delete(id);
    }
  }

  return {
    Networking: {
      sendRequest: (...order: Parameters<typeof send>) => void send(...order),
      abortRequest: (id: number) => requests.get(id)?.('aborted'),
    },
    BlobModule: {
      getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'app.oblune.blobs' }),
      addNetworkingHandler() {},
      createFromParts: (parts: { type: string; data: any }[], id: string) =>
        void blobs.set(
          id,
          Buffer.concat(parts.map(({ type, data }) => (type === 'string' ? Buffer.from(data) : read(data)))),
        ),
      release: (id: string) => void blobs.delete(id),
    },
    FileReaderModule: {
      readAsText: async (blob: Blob) => read(blob).toString('utf8'),
      readAsDataURL: async (blob: Blob) =>
        `data:${blob.type || 'application/octet-stream'};base64,${read(blob).toString('base64')}`,
    },
    WebSocketModule: {
      connect: (url: string, protocols: string[] | null, options: any, id: number) =>
        socket({
          do: 'open',
          id,
          url: network.reach(url),
          protocols: protocols ?? [],
          headers: options?.headers ?? {},
        }),
      send: (data: string, id: number) => socket({ do: 'send', id, data }),
      close: (code: number, reason: string, id: number) => socket({ do: 'close', id, code, reason }),
    },
  };
}
