// Node's own `fetch` relies on globals that the app replaces; this doesn't.
import { Buffer } from 'node:buffer';
import http from 'node:http';

export interface Request {
  method?: string;
  headers?: [string, string][];
  body?: string | Uint8Array | ArrayBuffer | null;
  /** Receives the function that aborts the request. */
  onStarted?: (stop: () => void) => void;
}

export interface Answer {
  status: number;
  statusText: string;
  headers: [string, string][];
  body: Buffer;
}

function readHeaders(raw: string[]) {
  const headers: [string, string][] = [];
  for (let at = 0; at < raw.length; at += 2) headers.push([raw[at]!, raw[at + 1]!]);
  return headers;
}

const toBytes = (body: Request['body']) => {
  if (body === undefined || body === null) return null;
  return typeof body === 'string' ? Buffer.from(body) : Buffer.from(body as ArrayBuffer);
};

export function request(url: string, { method = 'GET', headers = [], body, onStarted }: Request = {}) {
  return new Promise<Answer>((resolve, reject) => {
    const [, hostname, port, path = '/'] = /^http:\/\/([^/:]+):?(\d*)(\/.*)?$/.exec(url) ?? [];
    if (!hostname) return reject(new Error(`Unable to resolve host: ${url}`));
    const call = http.request({ hostname, port: port || 80, path, method, agent: false }, (answer) => {
      const parts: Buffer[] = [];
      answer.on('data', (part) => parts.push(part));
      answer.on('error', reject);
      answer.on('end', () =>
        resolve({
          status: answer.statusCode!,
          statusText: answer.statusMessage ?? '',
          headers: readHeaders(answer.rawHeaders),
          body: Buffer.concat(parts),
        }),
      );
    });
    call.on('error', reject);
    headers.forEach(([name, value]) => call.setHeader(name, value));
    const bytes = toBytes(body);
    if (bytes) call.setHeader('Content-Length', bytes.length);
    onStarted?.(() => call.destroy(new Error('Canceled')));
    call.end(bytes ?? undefined);
  });
}
