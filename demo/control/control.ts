import type { OrderStatusCode } from '../../src/api/records';
import { sameCode } from '../state/codes';
import { resetDemo, type Demo, type Fault } from '../state/Demo';
import { findAccount, guestOf, newestGuest, type Guest } from '../state/guests';
import { openVerification } from '../state/mails';
import { sendNotice } from '../state/notices';
import { findOrder, moveOrder, nextStatus } from '../state/orders';
import { settlePendingOrder } from '../state/pendingOrders';
import { findRow, matchPath } from '../wire/endpoint';
import type { Exchange } from '../wire/exchange';
import { found, notFound, Refusal } from '../wire/Refusal';
import type { PromoCode } from '../world/World';
import { mayControl } from './mayControl';
import { recordsOf } from './records';

type ControlCall = {
  demo: Demo;
  /** `{id}` and `{kind}` of the path. */
  id: string;
  kind: string;
  query: URLSearchParams;
  // Tests write these by hand, against the table below.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  body: any;
};

/** What tests steer and read, below "/__test". `client` is a client token; left out, it is the newest one. */
const calls: Record<string, (call: ControlCall) => unknown> = {
  // The evening begins anew, with an empty log.
  'POST /reset': ({ demo, body: { seed } }) => resetDemo(demo, seed),

  // A ready account without the mail; without `client` for the next new device.
  'POST /login': ({ demo, body: { email, client } }) => {
    const account = found(findAccount(demo.guests, String(email)), 'account');
    if (client) {
      guestOf(demo, client);
      demo.sessions.set(client, account);
    } else demo.expected = account;
    return account.profile;
  },

  'POST /lock': ({ demo, body: { key = null } }) => {
    demo.unlockedClients.clear();
    demo.lockKey = key;
  },
  'POST /update': ({ demo, body: { on } }) => void (demo.updateRequired = on),
  'POST /down': ({ demo, body: { on } }) => void (demo.down = on),
  'POST /next': ({ demo, body }) => void demo.faults.push(body as Fault),
  'POST /release': ({ demo }) => demo.releases.splice(0).forEach(release => release()),

  // As opening the link of the newest mail to that address.
  'POST /email/confirm': ({ demo, body: { email } }) => {
    const mail = demo.mails.findLast(({ to, verifies }) => verifies && to === email);
    openVerification(demo, found(mail, 'mail'));
  },

  // The given status, else the next one.
  'POST /orders/{id}/status': ({ demo, id, body: { code, etaMinutes } }) => {
    const owner = demo.guests.find(other => findOrder(other, id));
    const guest = found(owner, 'order');
    const order = found(findOrder(guest, id), 'order');
    const next: OrderStatusCode | undefined = code ?? nextStatus(order);
    if (!next) throw new Refusal(400, 'The order has ended');
    moveOrder(demo, guest, order, next, etaMinutes);
    return order;
  },
  // As paying in the bank's app.
  'POST /orders/{id}/pay': ({ demo, id }) => found(settlePendingOrder(demo, id), 'pending order'),
  // Every open order moves on by itself; with `since` only those placed later. 0 stops it.
  'POST /orders/auto': ({ demo, body: { seconds, since = 0 } }) =>
    void (demo.orderPace = seconds ? { seconds, since } : null),
  'POST /order-reply': ({ demo, body }) => void (demo.orderReply = body),

  'PUT /promocodes/{id}': ({ demo: { world }, id, body }) => {
    const promo: PromoCode = { ...body, code: id };
    world.promoCodes = [...world.promoCodes.filter(({ code }) => !sameCode(code, id)), promo];
    return promo;
  },

  // A section of the system settings, such as "pages" or "paymentMethods". One that isn't there is added.
  'PATCH /settings/{id}': ({ demo: { world }, id, body }) =>
    (world.systemSettings[id] = Object.assign(world.systemSettings[id] ?? {}, body)),

  // `pnId` sends a push again. The flags are `silent`, `silentInForeground` and `silentInBackground`.
  'POST /push': ({ demo, body: { client, payload, pnId, ...flags } }) =>
    sendNotice(demo, guestOfClient(demo, client), { ...payload, pnId: pnId ?? payload.pnId }, flags),

  'GET /requests': ({ demo, query }) => {
    const [path, client, since] = [query.get('path'), query.get('client'), Number(query.get('since'))];
    return demo.requests.filter(
      entry =>
        entry.number > since &&
        (!path || matchPath(path, entry.path)) &&
        (!client || entry.client === client),
    );
  },
  'GET /violations': ({ demo }) => demo.violations,

  // Any record of the demo world or of a guest.
  'GET /{kind}': ({ demo, kind, query }) =>
    found(recordsOf(demo, kind, query.get('client')), 'kind').map(([id, record]) => ({ id, ...record })),
  'GET /{kind}/{id}': findRecord,
  'PATCH /{kind}/{id}': call => Object.assign(findRecord(call), call.body),
};

function findRecord({ demo, kind, id, query }: ControlCall) {
  const records = found(recordsOf(demo, kind, query.get('client')), 'kind');
  return found(records.find(([other]) => other === id)?.[1], 'record');
}

const guestOfClient = (demo: Demo, client?: string): Guest =>
  found(client ? guestOf(demo, client) : newestGuest(demo), 'client');

export async function answerControl(demo: Demo, exchange: Exchange) {
  if (!mayControl(exchange))
    return exchange.send(403, 'text/plain', 'Only for this server’s own pages and tests');
  const path = exchange.path.replace(/^\/__test/, '');
  if (path === '/push/stream') return openStream(demo, exchange);
  try {
    const text = await exchange.readText();
    const call = findRow(calls, exchange.method, path);
    if (!call) throw notFound('control call');
    const { id = '', kind = '' } = call.params;
    const reply = call.row({ demo, id, kind, query: exchange.query, body: text ? JSON.parse(text) : {} });
    exchange.sendJson(200, reply ?? {});
  } catch (error) {
    const refusal = error instanceof Refusal ? error : new Refusal(400, String(error));
    exchange.sendJson(refusal.status, refusal.body);
  }
}

/** Push messages as they are sent, for the app's stand-in of a push service. */
function openStream(demo: Demo, { query, request, response }: Exchange) {
  const stream = {
    client: query.get('client'),
    send: (notice: unknown) => void response.write(`data: ${JSON.stringify(notice)}\n\n`),
  };
  response.writeHead(200, {
    'Content-Type': 'text/event-stream',
    'Cache-Control': 'no-store',
  });
  response.write(':\n\n');
  demo.streams.add(stream);
  request.on('close', () => demo.streams.delete(stream));
}
