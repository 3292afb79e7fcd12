/*
 * Takes one API request from its arrival to its answer. A repeat of a request that was just cut is
 * cut again; otherwise the request is logged, and a planned fault may delay, hold, replace or drop
 * the answer that the endpoint tables would give. The log entry is what the checks read from, and
 * the fault and the final status are written back to it. The checks refuse by throwing a
 * `Refusal`, which `carryOut` turns into an answer, while violations are only noted and let the
 * request go on.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { newerEndpoints } from '../api/bill';
import { endpoints } from '../api/endpoints';
import type { Demo, Fault, LoggedRequest } from '../state/Demo';
import { guestOf } from '../state/guests';
import { absoluteAddresses } from './absoluteAddresses';
import { clientPathOf } from './clientPath';
import { decode, findRow, matchPath, type Endpoint, type Endpoints } from './endpoint';
import type { Exchange } from './exchange';
import { notModified } from './notModified';
import { notFound, Refusal } from './Refusal';
import { signatureFaults } from './signature';

/** One request to the platform's API, from its arrival to its answer. */
export async function answerApi(demo: Demo, exchange: Exchange) {
  const text = await exchange.readText();
  const fingerprint = fingerprintOf(exchange, text);
  // This stands before the logging, so a copy gets no entry and uses up no fault. A signed request
  // cut at 0 ms is cut again at 9,999 ms, but handled at 10,000 ms.
  if (Date.now() - (demo.dropped.get(fingerprint) ?? 0) < copyWithin(exchange)) return exchange.cut();

  const entry = logRequest(demo, exchange, text);
  // While the server is down no fault is taken, so the planned ones keep their count for later.
  const fault = demo.down ? 'down' : takeFault(demo, entry);
  if (fault) entry.fault = fault;
  const { drop, delayMs = 0, held: isHeld }: Fault = fault === 'down' ? { drop: 'before' } : (fault ?? {});

  const instead = fault && fault !== 'down' ? answerOfFault(fault) : null;
  // With `before` the endpoint never runs and the demo's state stays as it was. With another
  // `drop` it runs first, so its changes remain although the answer is lost.
  const answer = instead ?? (drop === 'before' ? null : carryOut(demo, exchange, entry, text));
  if (delayMs) await wait(delayMs);
  // Waits until someone calls the function put into `releases`. The endpoint has already done its
  // work by then.
  if (isHeld) await new Promise<void>(release => demo.releases.push(release));
  if (drop || !answer) {
    // The time is taken after delay and hold, so the window for copies starts when the connection
    // ends.
    demo.dropped.set(fingerprint, Date.now());
    return exchange.cut();
  }
  // `notModified` also stores the content as the last answer, so it must not be reached for a
  // fault's answer or a refusal.
  const held = !instead && answer.status === 200 && notModified(demo, entry, answer.content);
  entry.status = held ? 304 : answer.status;
  exchange.send(entry.status, 'application/json; charset=utf-8', held ? '' : answer.content);
}

/**
 * When a connection that it has used before ends without an answer, a browser sends the same request again by
 * itself, at once. Such a copy is lost too, else no test could lose an answer.
 */
function fingerprintOf({ method, path, request: { headers } }: Exchange, text: string) {
  return [method, path, headers['tavlero-hash'], headers['tavlero-client-token'], text].join(' ');
}
/** The signature has its time in it: only a copy has the same. A plain request can also be the guest's next one. */
const copyWithin = ({ request: { headers } }: Exchange) => (headers['tavlero-hash'] ? 10_000 : 200);

function logRequest(demo: Demo, { method, path, query, request }: Exchange, text: string): LoggedRequest {
  // Later steps match on the shortened path: `/user/membership/promocode` is logged as
  // `/membership/promocode`.
  const entry = {
    number: demo.requests.length + 1,
    time: Date.now(),
    clientPath: clientPathOf(request.headers),
    client: String(request.headers['tavlero-client-token'] ?? ''),
    method,
    path: path.replace(/^\/user/, ''),
    query: Object.fromEntries(query),
    headers: request.headers,
    body: parse(text),
  };
  demo.requests.push(entry);
  return entry;
}

function takeFault({ faults }: Demo, { method, path }: LoggedRequest) {
  // The first match in the list wins. A fault without method or path fits every request.
  const fault = faults.find(
    other => (!other.method || other.method === method) && (!other.path || matchPath(other.path, path)),
  );
  if (!fault) return undefined;
  // A missing count means once. With `times: 2` the first match leaves 1 and the second removes
  // the fault.
  fault.times = (fault.times ?? 1) - 1;
  if (fault.times <= 0) faults.splice(faults.indexOf(fault), 1);
  return fault;
}

function answerOfFault({ status, title = '', description = '', body, raw }: Fault) {
  // `raw` goes out unchanged, so it can be broken JSON; it wins over `body`, and `body` over the
  // texts.
  if (raw !== undefined) return { status: status ?? 200, content: raw };
  if (body !== undefined) return { status: status ?? 200, content: JSON.stringify(body) };
  // Null lets the endpoint answer as usual: such a fault only delays, holds or drops.
  if (status === undefined) return null;
  return { status, content: JSON.stringify({ status, title, description }) };
}

function carryOut(demo: Demo, exchange: Exchange, entry: LoggedRequest, text: string) {
  const { clientPath, method, path } = entry;
  const violation = (fault: string) =>
    void demo.violations.push({ request: entry.number, method, path, text: fault });
  // An endpoint that returns nothing is answered with the JSON text `null`, since
  // `JSON.stringify(undefined)` gives no text.
  const answer = (status: number, body: unknown) => ({
    status,
    content: JSON.stringify(absoluteAddresses(body, exchange.origin) ?? null),
  });
  try {
    // The newer table comes first for `N`; what it lacks falls through to the common one.
    const found =
      (clientPath === 'N' && findRow(newerEndpoints, method, path)) || findRow(endpoints, method, path);
    if (!found) {
      violation('unknown path');
      throw notFound('path');
    }
    const endpoint = asEndpoint(found.row);
    // The lock is checked before body and endpoint, so a locked-out request changes nothing.
    checkSignature(demo, endpoint, entry, violation);
    checkLock(demo, entry);
    const body = checkBody(endpoint, text, violation);
    const reply = endpoint.answer({
      demo,
      // A getter, so `guestOf` is called only when an endpoint reads `guest`.
      get guest() {
        return guestOf(demo, entry.client);
      },
      clientToken: entry.client,
      id: found.params.id ?? '',
      code: found.params.code ?? '',
      query: exchange.query,
      body,
      seat: seatOf(entry),
      origin: exchange.origin,
      violation,
    });
    // Only successes are wrapped for `A`; refusals leave through the catch below with their plain
    // body.
    return answer(200, clientPath === 'A' ? { payload: reply } : reply);
  } catch (error) {
    if (error instanceof Refusal) return answer(error.status, error.body);
    violation(`the demo server failed: ${error instanceof Error ? error.stack : String(error)}`);
    return answer(500, new Refusal(500, 'Server error').body);
  }
}

/**
 * A bare function stands for an endpoint that takes no body and expects a signature.
 */
const asEndpoint = (row: Endpoints[string]): Endpoint => (typeof row === 'function' ? { answer: row } : row);

type Violate = (fault: string) => void;

function checkSignature(demo: Demo, endpoint: Endpoint, entry: LoggedRequest, violation: Violate) {
  const { clientPath, headers, path } = entry;
  if (clientPath === 'P' || clientPath === 'R') {
    if (!endpoint.unsigned) violation('no signature');
    return;
  }
  const secrets = { build: demo.secret, network: demo.world.systemSettings.network?.secret ?? '' };
  signatureFaults(headers, clientPath, path, secrets).forEach(violation);
}

function checkLock(demo: Demo, { clientPath, client, headers }: LoggedRequest) {
  // The receipt of a push message carries nothing to be known by.
  if (clientPath === 'R') return;
  if (demo.updateRequired) throw new Refusal(426, 'Update required');
  if (demo.lockKey === null) return;
  // The right key also marks the client as unlocked. From then on its `P` requests pass without
  // the key, while the signed ones must bring it each time.
  if (headers['tavlero-private-access-key'] === demo.lockKey) demo.unlockedClients.add(client);
  else if (clientPath !== 'P' || !demo.unlockedClients.has(client))
    throw new Refusal(423, 'Access key required');
}

/** Gives the body as the endpoint wants it. */
function checkBody({ body: shape }: Endpoint, text: string, violation: Violate) {
  // A card number never reaches us: cards are typed in at the terminal.
  if (/(?<![\d.])\d{14,19}(?!\d)/.test(text)) violation('a body with something like a card number');
  const body = parse(text);
  if (!shape) {
    if (text) violation('a body where none belongs');
    return undefined;
  }
  if (body === undefined && shape.optional) return undefined;
  const faults = { unknown: [], wrong: [] };
  // The check deletes unknown fields from `body` itself, so the endpoint doesn't see them. They
  // are only noted, but one wrong field means 400.
  shape.check(body, 'body', faults);
  [...faults.unknown, ...faults.wrong].forEach(violation);
  if (faults.wrong.length > 0) throw new Refusal(400, 'Bad request', faults.wrong.join(', '));
  return body;
}

function parse(text: string): unknown {
  try {
    // Empty text gives undefined, which counts as no body. Text that isn't JSON comes back as it
    // is, for the shape to reject.
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

function seatOf({ headers }: LoggedRequest) {
  // Decoded before it is split: `A%3A12` gives `['A', '12']`.
  const seat = decode(String(headers['tavlero-user-seat'] ?? ''));
  return ['', 'null', 'undefined'].includes(seat) ? [] : seat.split(':');
}
