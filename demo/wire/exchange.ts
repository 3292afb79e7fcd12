import type { IncomingMessage, ServerResponse } from 'node:http';

const headers = [
  'Hash',
  'Current-Time',
  'User-Id',
  'App-Token',
  'Version',
  'Language',
  'FCM-Token',
  'User-Seat',
  'Client-Info',
  'Client-Token',
  'Application-Id',
  'User-Coordinates',
  'Device-Country',
  'Device-Locale',
  'Private-Access-Key',
];

/** The app may come from another port (while it is being worked on), and then the browser asks first. */
const openToAll = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE',
  'Access-Control-Allow-Headers': ['Accept', 'Content-Type', 'If-Modified-Since']
    .concat(headers.map(name => `Tavlero-${name}`))
    .join(', '),
};

/** One request and its answer, without the ceremony of Node's own. */
export class Exchange {
  readonly method: string;
  readonly path: string;
  readonly query: URLSearchParams;
  /** "http://localhost:8080", as the sender reached us. */
  readonly origin: string;

  constructor(
    readonly request: IncomingMessage,
    readonly response: ServerResponse,
  ) {
    const { method = 'GET', url = '/', headers } = request;
    const [path = '/', query = ''] = url.split(/\?(.*)/s);
    this.method = method;
    this.path = path;
    this.query = new URLSearchParams(query);
    this.origin = `http://${headers.host ?? 'localhost'}`;
  }

  async readText() {
    const parts: Buffer[] = [];
    for await (const part of this.request) parts.push(part as Buffer);
    return Buffer.concat(parts).toString('utf8');
  }

  send(status: number, type: string, content: string | Buffer, extra: Record<string, string> = {}) {
    this.response.writeHead(status, {
      ...openToAll,
      'Content-Type': type,
      'Cache-Control': 'no-store',
      ...extra,
    });
    this.response.end(content);
  }

  sendJson(status: number, body: unknown) {
    this.send(status, 'application/json; charset=utf-8', JSON.stringify(body ?? null));
  }

  /** Ends the connection without an answer, as a lost network does. */
  cut() {
    this.request.socket.destroy();
  }
}
