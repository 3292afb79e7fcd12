/*
 * Starts one HTTP server around a single Demo object, which all requests read and change. Each
 * request is wrapped in an Exchange and routed by the beginning of its path: control calls, the
 * API, bank, card form and terminal first, then the demo's web pages and pictures, and whatever is
 * left goes to the app, built or from the bundler. A timer moves orders on between requests. The
 * caller gets the address and a close function, which has to be called to stop both timer and
 * server.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { DEFAULT_NETWORK_SECRET } from '../brands/base/secret';
import { answerBank } from './bank';
import { askBundler, openBundlerSocket } from './bundler';
import { answerCardForm } from './cardForm';
import { answerControl } from './control/control';
import { sendFile } from './files';
import { createDemo, type Demo, type DemoOptions } from './state/Demo';
import { openVerification } from './state/mails';
import { moveOrdersOn } from './state/orders';
import { answerTerminal } from './terminal';
import { answerApi } from './wire/answerApi';
import { decode } from './wire/endpoint';
import { Exchange } from './wire/exchange';
import { pageAt } from './world/pages';
import { layout } from './world/pages/layout';

const html = 'text/html; charset=utf-8';
const pictures = path.resolve(__dirname, 'world/img');

export type ServerOptions = Partial<DemoOptions> & {
  /** 0 takes a free one. */
  port?: number;
  /** The folder of the built web app. */
  webRoot?: string;
  /** Where to get the web app instead while it is being worked on: "http://localhost:8081". */
  bundler?: string;
};

/**
 * Serves the web app, the platform's API below "/user", the web pages that the app opens, and the control
 * calls for tests below "/__test": all on one port of this machine only.
 */
export async function startDemoServer(options: ServerOptions = {}) {
  // What isn't about serving stays in the rest and goes to the demo, where it overrides the
  // defaults given there.
  const { port = 0, webRoot = path.resolve(__dirname, '../dist'), bundler, ...rest } = options;
  const demo = createDemo({ secret: DEFAULT_NETWORK_SECRET, seed: 1, signedIn: false, ...rest });

  const sendApp = (exchange: Exchange, name: string) =>
    bundler ? askBundler(exchange, bundler) : sendBuiltApp(exchange, webRoot, name);
  const server = createServer((request, response) => void answer(demo, sendApp, request, response));
  if (bundler) server.on('upgrade', (request, socket) => openBundlerSocket(request, socket, bundler));
  await new Promise<void>((resolve, reject) => {
    // A port that is already taken is reported as an error event; this turns it into a rejected
    // start instead of an uncaught error.
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  const kitchens = setInterval(() => moveOrdersOn(demo), 500);

  // Read back from the server, because port 0 leaves the choice to the system.
  const { port: taken } = server.address() as AddressInfo;
  return {
    url: `http://localhost:${taken}`,
    port: taken,
    close: () =>
      new Promise<void>(resolve => {
        // The timer would otherwise keep the process alive and go on changing the demo.
        clearInterval(kitchens);
        server.close(() => resolve());
        // Closing waits for open connections, and a push stream doesn't end by itself, so all of
        // them are cut.
        server.closeAllConnections();
      }),
  };
}

type SendApp = (exchange: Exchange, name: string) => void | Promise<void>;

async function answer(demo: Demo, sendApp: SendApp, request: IncomingMessage, response: ServerResponse) {
  const exchange = new Exchange(request, response);
  try {
    await route(demo, sendApp, exchange);
  } catch (error) {
    // The sender may have gone before its request was complete.
    if (!request.destroyed) console.error(error);
    // After an error the connection is ended, so that the client doesn't wait for an answer that
    // won't come.
    exchange.cut();
  }
}

async function route(demo: Demo, sendApp: SendApp, exchange: Exchange) {
  const { method, path: address, query } = exchange;
  if (method === 'OPTIONS') return exchange.send(200, 'text/plain', '');
  if (address.startsWith('/__test/')) return answerControl(demo, exchange);
  // Has to stand before the check for "/user/", which would otherwise pass the mail's link to the
  // API.
  if (address === '/user/verifyemail') return exchange.send(200, html, verifyEmail(demo, query.get('token')));
  if (address.startsWith('/user/')) return answerApi(demo, exchange);
  if (address.startsWith('/bank/')) return answerBank(demo, exchange);
  if (address.startsWith('/cardform/')) return answerCardForm(demo, exchange);
  if (address.startsWith('/terminal/')) return answerTerminal(demo, exchange);

  const page = pageAt(address, demo.world);
  if (page !== null) return exchange.send(200, html, page);
  const name = decode(address);
  if (!name.startsWith('/img/')) return sendApp(exchange, name);
  // The prefix is cut off, as the folder is already the one of the pictures: "/img/a.png" is
  // looked up as "/a.png".
  if (!(await sendFile(exchange, pictures, name.slice('/img'.length)))) notThere(exchange);
}

async function sendBuiltApp(exchange: Exchange, webRoot: string, name: string) {
  if (await sendFile(exchange, webRoot, name === '/' ? 'index.html' : name)) return;
  // If even the start page is missing, there is no build yet, so the answer says how to make one.
  notThere(exchange, name === '/' ? 'Build the web app first: npm start' : undefined);
}

const notThere = (exchange: Exchange, hint = 'Not found') =>
  exchange.send(404, 'text/plain; charset=utf-8', hint);

/** The page that a verification mail leads to. */
function verifyEmail(demo: Demo, token: string | null) {
  // Only mails that verify an address count. Without a token the search finds nothing, and the
  // page asks for a new mail.
  const mail = demo.mails.find(({ id, verifies }) => verifies && id === token);
  if (!mail) return layout('Linkki ei kelpaa', '<p>Pyydä sovelluksessa uusi vahvistusviesti.</p>');
  openVerification(demo, mail);
  return layout('Kiitos!', '<p>Sähköpostiosoitteesi on vahvistettu. Voit palata sovellukseen.</p>');
}
