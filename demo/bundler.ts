import { request, type IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import type { Exchange } from './wire/exchange';

/** While the app is being worked on, the bundler behind this server builds each of its files anew. */
export function askBundler(exchange: Exchange, bundler: string) {
  const { method, url = '/', headers } = exchange.request;
  const asked = request(bundler + url, { method, headers }, answer => {
    exchange.response.writeHead(answer.statusCode ?? 502, answer.headers);
    answer.pipe(exchange.response);
  });
  const starting = '<meta http-equiv="refresh" content="1">The bundler is starting …';
  asked.on('error', () => exchange.send(502, 'text/html; charset=utf-8', starting));
  exchange.request.pipe(asked);
}

/** The page hears of changes by a web socket. */
export function openBundlerSocket({ url = '/', headers }: IncomingMessage, page: Duplex, bundler: string) {
  const asked = request(bundler + url, { headers });
  asked.on('upgrade', (answer, socket, head) => {
    const lines = Object.entries(answer.headers).map(([name, value]) => `${name}: ${value}`);
    page.write(['HTTP/1.1 101 Switching Protocols', ...lines, '', ''].join('\r\n'));
    page.write(head);
    socket.pipe(page).pipe(socket);
    socket.on('error', () => page.destroy());
    page.on('error', () => socket.destroy());
  });
  asked.on('error', () => page.destroy());
  asked.end();
}
