import { createHash, randomUUID } from 'node:crypto';
import { request, type IncomingHttpHeaders } from 'node:http';
import { DEFAULT_NETWORK_SECRET } from '../brands/base/secret';
import type { StartData } from '../src/api/records';

export type Reply = { status: number; body: any }; // eslint-disable-line @typescript-eslint/no-explicit-any

/** A device for tests: it asks the demo server as the app does, with the same headers and signatures. */
export class TestClient {
  readonly clientToken = randomUUID();
  userId: string | null = null;
  seat: string[] = [];
  accessKey = '';
  /** Of the start data; empty until then. */
  networkSecret = '';

  constructor(readonly url: string) {}

  /** As the start of the app. */
  async start(): Promise<StartData> {
    const { body } = await this.newer('GET', '/initialdata');
    this.userId = body.user.id;
    this.networkSecret = body.systemSettings.network.secret;
    return body;
  }

  /** As the first-generation request actions. */
  ask(method: string, path: string, body?: unknown, headers: Record<string, string> = {}): Promise<Reply> {
    const seat = encodeURI(this.seat.join(':'));
    return this.send(method, path, body, {
      ...this.sign(DEFAULT_NETWORK_SECRET),
      'Tavlero-User-Seat': seat,
      ...headers,
    });
  }

  /** As the newer workers. */
  newer(method: string, path: string, body?: unknown): Promise<Reply> {
    const locale = { 'Tavlero-User-Seat': '', 'Tavlero-Device-Locale': 'fi-FI' };
    return this.send(method, path, body, { ...this.sign(this.networkSecret), ...locale });
  }

  /** As the plain helper of the toolbars. */
  plain(method: string, path: string): Promise<Reply> {
    return this.send(method, path, undefined, { 'Tavlero-Client-Token': this.clientToken });
  }

  /** A control call: `control('POST', '/lock', { key: 'avain' })`. */
  async control(method: string, path: string, body?: unknown) {
    return (await this.send(method, `/__test${path}`, body, {}, this.url)).body;
  }

  /** What the app must never do, as sentences. */
  async violations(): Promise<string[]> {
    const list: { method: string; path: string; text: string }[] = await this.control('GET', '/violations');
    return list.map(({ method, path, text }) => `${method} ${path}: ${text}`);
  }

  private sign(secret: string) {
    const time = String(Date.now());
    const hash = createHash('sha256').update(`${this.userId}${time}${secret}`).digest('hex');
    return {
      'Tavlero-Hash': hash,
      'Tavlero-Current-Time': time,
      'Tavlero-User-Id': String(this.userId),
      'Tavlero-Client-Token': this.clientToken,
      'Tavlero-Private-Access-Key': this.accessKey,
    };
  }

  private async send(
    method: string,
    path: string,
    body: unknown,
    headers: Record<string, string>,
    base = `${this.url}/user`,
  ): Promise<Reply> {
    const content = body === undefined ? undefined : JSON.stringify(body);
    const json = { Accept: 'application/json', 'Content-Type': 'application/json' };
    const { status, text } = await exchange(method, base + path, { ...json, ...headers }, content);
    return { status, body: JSON.parse(text) };
  }
}

/** Node's own client: test set-ups put other ones in the place of `fetch`. Fails when no answer comes. */
export function exchange(method: string, url: string, headers: Record<string, string> = {}, body?: string) {
  return new Promise<{ status: number; headers: IncomingHttpHeaders; text: string }>((resolve, reject) => {
    const sent = request(url, { method, headers, agent: false }, async response => {
      const parts: Buffer[] = [];
      for await (const part of response) parts.push(part);
      const text = Buffer.concat(parts).toString('utf8');
      resolve({ status: response.statusCode ?? 0, headers: response.headers, text });
    });
    sent.on('error', reject).end(body);
  });
}
