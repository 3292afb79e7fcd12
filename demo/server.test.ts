/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, get, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { Notice } from '../src/api/records';
import { startDemoServer } from './server';
import { exchange, TestClient } from './testClient';
import { signatureFaults } from './wire/signature';

/**
 * The web folder lies one level down, which leaves room for a file beside it that the server must
 * not hand out. It doesn't exist until the test of the web app makes it.
 */
const scratch = mkdtempSync(path.join(tmpdir(), 'demo-'));
const webRoot = path.join(scratch, 'web');
let server: Awaited<ReturnType<typeof startDemoServer>>;
let guest: TestClient;

beforeAll(async () => {
  server = await startDemoServer({ webRoot });
});
afterAll(async () => {
  await server.close();
  rmSync(scratch, { recursive: true });
});
// All tests share one server, so each begins with a reset and a client of its own; otherwise
// locks, faults and accounts would carry over.
beforeEach(async () => {
  guest = new TestClient(server.url);
  await guest.control('POST', '/reset');
});

it('signs a new guest in by e-mail, and back in after a sign-out', async () => {
  const { user } = await guest.start();
  expect(user).toMatchObject({ email: null, emailVerifiedByUser: false, termsAccepted: false });
  // The star is set while the guest is still unknown, to see further down that it moves along to
  // the account.
  await guest.ask('PUT', '/profile/venuedata', { venueId: 'ravintola-halla', starred: true });

  const email = 'Aino@Esimerkki.test';
  const sent = await guest.ask('PUT', '/checkemail', {
    email,
    termsAcceptedVersion: user.currentTermsVersion,
  });
  expect(sent.body.email).toBe(email);
  // The time comes from the server's own answer, so the same question can be asked before and
  // after the link is opened: first nothing, then one notice.
  const notices = `/pushnotifications?fromTimestamp=${sent.body.lastPNTime}`;
  expect((await guest.ask('GET', notices)).body).toEqual([]);

  const [mail] = await guest.control('GET', '/mails');
  // The link is opened with a bare request, without the app's headers, as a mail program or
  // browser would do it.
  expect((await exchange('GET', mail.link)).text).toContain('vahvistettu');
  expect((await guest.ask('GET', notices)).body.map((notice: Notice) => notice.data.tavlero.type)).toEqual([
    'profileupdated',
  ]);
  const { body: profile } = await guest.newer('GET', '/profile');
  expect(profile).toMatchObject({ email, emailVerifiedByUser: true, termsAccepted: true });
  // Verifying the address moves the device from its guest account to another one, so the id
  // changes.
  expect(profile.id).not.toBe(user.id);
  const stars = (await guest.start()).starredVenues;
  expect(stars).toMatchObject([{ id: 'ravintola-halla', starred: true }]);

  await guest.ask('GET', '/signout');
  expect((await guest.start()).user.email).toBeNull();
  await guest.ask('PUT', '/checkemail', { email: email.toLowerCase() });
  await guest.control('POST', '/email/confirm', { email: email.toLowerCase() });
  expect((await guest.start()).user.id).toBe(profile.id);
  expect(await guest.violations()).toEqual([]);
});

it('lets a test change a section of the system settings, or add one', async () => {
  // The change is merged into the section: the secret that was there stays beside the new timeout.
  await guest.control('PATCH', '/settings/network', { requestTimeout: 5 });
  await guest.control('PATCH', '/settings/pages', { Seats: { seatScanPrefix: 'X' } });
  expect((await guest.start()).systemSettings).toMatchObject({
    network: { secret: expect.any(String), requestTimeout: 5 },
    pages: { Seats: { seatScanPrefix: 'X' } },
  });
  await guest.control('POST', '/reset');
  expect((await guest.start()).systemSettings).not.toHaveProperty('pages');
});

it('gives a ready account to the next new device, or to a known one', async () => {
  // Without a client, the account waits for the next new device. The first guest takes it, so the
  // second device begins as an unknown guest.
  await guest.control('POST', '/login', { email: 'vakio@esimerkki.test' });
  expect((await guest.start()).user.email).toBe('vakio@esimerkki.test');
  const other = new TestClient(server.url);
  expect((await other.start()).user.email).toBeNull();
  // This device has already started and is no longer new, so the call must name its token.
  await other.control('POST', '/login', { email: 'ehdot@esimerkki.test', client: other.clientToken });
  expect((await other.start()).user).toMatchObject({ email: 'ehdot@esimerkki.test', termsAccepted: false });
});

it('lists, filters and pages the catalogue, and shows a change wherever the record stands', async () => {
  const { events, venues } = await guest.start();
  expect(events).toMatchObject({ pageSize: 10, pageCount: 3, filters: [{ id: 'kaupunki' }, { id: 'laji' }] });
  const town = venues?.filters?.[0]?.options?.[0]?.id;
  const { body: whole } = await guest.ask('GET', '/venues');
  // The filter holds two ids, joined by an encoded comma. With a pagination id the answer is a
  // page with items, while the plain call above gives a bare list.
  const { body: inTown } = await guest.ask(
    'GET',
    `/venues?paginationId=events&page=0&filter_kaupunki=${town}%2Cmuu`,
  );
  expect(inTown.items.length).toBeGreaterThan(0);
  expect(inTown.items.length).toBeLessThan(whole.length);

  const halla = await guest.control('GET', '/venues/ravintola-halla');
  // An event of the venue's own list, so that one change can be looked for in three places: the
  // event itself, the venue that contains it, and the search by link.
  const [{ id }] = halla.events;
  await guest.control('PATCH', `/events/${id}`, { name: 'Siirretty' });
  await guest.ask('PUT', '/profile/eventdata', { eventId: id, starred: true });
  const changed = { id, name: 'Siirretty', starred: true };
  expect((await guest.ask('GET', `/events/${id}`)).body).toMatchObject(changed);
  expect((await guest.ask('GET', '/venues/ravintola-halla')).body.events[0]).toMatchObject(changed);
  // The link has a query of its own. Unless it is encoded as a whole, "&b=2" would be read as a
  // parameter of the search.
  const link = encodeURIComponent(`feldraven://event/${id}?a=1&b=2`);
  expect((await guest.ask('GET', `/findevent?url=${link}`)).body).toMatchObject(changed);
  expect((await guest.ask('GET', '/findevent?url=feldraven://event/ei')).status).toBe(404);
  expect(await guest.violations()).toEqual([]);
});

it('notes what the app must never do', async () => {
  await guest.start();
  // The calls are wrapped in functions so that they run one at a time, each between two counts of
  // the violations, and not while the list is being built.
  const cases: [() => Promise<unknown>, string][] = [
    [
      () => guest.ask('GET', '/profile', undefined, { 'Tavlero-User-Id': 'joku' }),
      'signed with an unknown secret',
    ],
    [
      () => guest.ask('GET', '/profile', undefined, { 'Tavlero-Device-Locale': '' }),
      "signed with the build's secret",
    ],
    [
      () => guest.ask('GET', '/profile', undefined, { 'Tavlero-Current-Time': '1000' }),
      'its time 1000 is off',
    ],
    [() => guest.plain('GET', '/profile'), 'no signature'],
    [() => guest.ask('GET', '/profil'), 'unknown path'],
    [() => guest.ask('PUT', '/checkemail', { email: 5 }), 'body.email is 5, not a text'],
    [() => guest.ask('PUT', '/profile', { id: '', type: null, nick: 'A' }), 'body.nick is unknown'],
    [
      () => guest.ask('POST', '/feedback', { type: 'generic', stars: null, freeText: '4242424242424242' }),
      'card number',
    ],
  ];
  for (const [send, text] of cases) {
    const before = (await guest.violations()).length;
    // The answer itself doesn't matter here; what counts is the note in the log.
    await send();
    expect((await guest.violations()).slice(before).join()).toContain(text);
  }
  // The unknown field was noted and must not have been stored either.
  expect((await guest.newer('GET', '/profile')).body).not.toHaveProperty('nick');
});

it('knows a signature by the text of user id, time and secret', () => {
  // From `printf 'null1700000000000<the secret>' | sha256sum`.
  const hash = 'fb04827a6e128c59cc063bc76ac492b67d7d7bf055f6c9da2a8e887b74fa5c96';
  // The names are in small letters, as Node hands headers over. The user id reads "undefined", yet
  // the hash was made with "null": both stand for having no user.
  const headers = {
    'tavlero-hash': hash,
    'tavlero-current-time': '1700000000000',
    'tavlero-user-id': 'undefined',
  };
  const secrets = { build: '340089e9-19da-4e9d-9b30-8817bf151fd4', network: 'other' };
  // The time is fixed in the past, so this one fault is expected. That the list holds nothing else
  // shows that the hash fits.
  expect(signatureFaults(headers, 'O', '/profile', secrets)).toEqual(['its time 1700000000000 is off']);
});

it('locks, asks for an update, and lets tests spoil single answers', async () => {
  await guest.start();
  await guest.control('POST', '/lock', { key: 'avain' });
  expect(await guest.newer('GET', '/initialdata')).toMatchObject({ status: 423, body: { status: 423 } });
  expect((await guest.plain('GET', '/orders/x')).status).toBe(423);
  // Once a request has brought the key, the lock no longer answers: the unknown order gives its
  // ordinary 404 where it gave 423 before.
  guest.accessKey = 'avain';
  expect((await guest.ask('GET', '/profile')).status).toBe(200);
  expect((await guest.plain('GET', '/orders/x')).status).toBe(404);
  await guest.control('POST', '/lock', { key: null });

  await guest.control('POST', '/update', { on: true });
  expect(await guest.ask('GET', '/profile')).toMatchObject({ status: 426, body: { status: 426 } });
  // Switched off again, because the remaining steps run against the same server state and would
  // get 426 too.
  await guest.control('POST', '/update', { on: false });

  const closed = { status: 400, title: 'Keittiö kiinni', description: 'Avaamme taas huomenna.' };
  // The path is a pattern, so two different ids use up the two times, and the third venue gets the
  // usual 404.
  await guest.control('POST', '/next', { path: '/venues/{id}', times: 2, ...closed });
  await guest.control('POST', '/next', { method: 'GET', path: '/tickets', raw: '<html>' });
  // A request to another path gets its normal answer and leaves the waiting faults untouched.
  expect((await guest.ask('GET', '/profile')).status).toBe(200);
  for (const id of ['a', 'b']) expect((await guest.ask('GET', `/venues/${id}`)).body).toEqual(closed);
  expect((await guest.ask('GET', '/venues/c')).status).toBe(404);
  await expect(guest.ask('GET', '/tickets')).rejects.toThrow('JSON');

  const star = { venueId: 'ravintola-halla', starred: true };
  // The guest sees the same broken connection in both cases. With "before" the star is never set;
  // with "after" it is set although no answer arrives.
  await guest.control('POST', '/next', { path: '/profile/venuedata', drop: 'before' });
  await expect(guest.ask('PUT', '/profile/venuedata', star)).rejects.toThrow('hang up');
  expect((await guest.start()).starredVenues).toEqual([]);
  await guest.control('POST', '/next', { path: '/profile/venuedata', drop: 'after' });
  await expect(guest.ask('PUT', '/profile/venuedata', star)).rejects.toThrow('hang up');
  expect((await guest.start()).starredVenues).toHaveLength(1);

  await guest.control('POST', '/down', { on: true });
  await expect(guest.ask('GET', '/profile')).rejects.toThrow('hang up');
  await guest.control('POST', '/down', { on: false });
  // Both requests are in the log even though their connections were cut, the older one first. The
  // array must have exactly two entries; the second may hold anything.
  const log = await guest.control('GET', '/requests?path=/profile/venuedata');
  expect(log).toMatchObject([{ clientPath: 'O', method: 'PUT', body: star, fault: { drop: 'before' } }, {}]);
});

it('sends push messages to the devices that listen', async () => {
  await guest.start();
  const address = `${server.url}/__test/push/stream?client=${guest.clientToken}`;
  const stream = await new Promise<IncomingMessage>(resolve => get(address, resolve));
  const next = () => new Promise(resolve => stream.once('data', data => resolve(String(data))));
  // The stream sends something as soon as it opens. It has to be read first, or it would be taken
  // for the message pushed below.
  await next();
  await guest.control('POST', '/push', { payload: { type: 'updatecoupons' } });
  // The test sends only a type; the server adds the id of the notice.
  expect(await next()).toMatch(/^data: .*"type":"updatecoupons","pnId":"/);
  stream.destroy();
});

it('lets no other site read or steer it', async () => {
  const statusFor = async (headers: Record<string, string>, method = 'GET', call = '/requests') =>
    (await exchange(method, `${server.url}/__test${call}`, headers)).status;
  // Another port of the same machine counts as a stranger too. So does a host that merely begins
  // with "localhost", and a foreign host whose Origin agrees with it.
  const strangers: Record<string, string>[] = [
    { Origin: 'https://other.test' },
    { Origin: 'http://localhost:1' },
    { Origin: 'null' },
    { 'Sec-Fetch-Site': 'cross-site' },
    { Host: `localhost.other.test:${server.port}` },
    { Host: 'other.test', Origin: 'http://other.test' },
  ];
  for (const headers of strangers) {
    // The headers are compared along with the status, so that a failure shows which stranger got
    // through.
    expect([headers, await statusFor(headers)]).toEqual([headers, 403]);
    expect(await statusFor(headers, 'POST', '/reset')).toBe(403);
    expect(await statusFor(headers, 'GET', '/push/stream')).toBe(403);
  }
  // The counterpart: the server's own pages get an answer, and so does a call to the machine by
  // its number instead of its name.
  expect(await statusFor({ Origin: server.url, 'Sec-Fetch-Site': 'same-origin' })).toBe(200);
  expect(await statusFor({ Host: `127.0.0.1:${server.port}` })).toBe(200);
});

it('serves the web app compressed, and lets browsers keep what never changes', async () => {
  // The hash in the name changes with the content, so a browser may keep this file for a year: 365
  // × 86400 = 31536000 seconds. The start page keeps its name from build to build and must be
  // asked for anew.
  const script = '_expo/static/js/web/index-0123456789abcdef0123456789abcdef.js';
  mkdirSync(path.join(webRoot, path.dirname(script)), { recursive: true });
  writeFileSync(path.join(webRoot, script), 'let a;'.repeat(1000));
  writeFileSync(path.join(webRoot, 'index.html'), '<title>Feldraven</title>');
  writeFileSync(path.join(scratch, 'outside.txt'), 'secret');

  const ask = (address: string, encoding: string) =>
    exchange('GET', `${server.url}${address}`, { 'Accept-Encoding': encoding });
  const kept = 'public, max-age=31536000, immutable';
  for (const encoding of ['br', 'gzip']) {
    const { headers } = await ask(`/${script}`, encoding);
    expect(headers).toMatchObject({ 'content-encoding': encoding, 'cache-control': kept });
  }
  expect((await ask('/', 'gzip')).headers['cache-control']).toBe('no-cache');
  // An unknown name, a way out of the folder and a folder instead of a file all give 404. The
  // slash is encoded because a plain "../" may be resolved before the request is sent.
  for (const address of ['/nothing', '/..%2foutside.txt', '/_expo']) {
    expect((await ask(address, 'gzip')).status).toBe(404);
  }
});

it('lets the bundler answer for the app while the app is being worked on', async () => {
  // It repeats the address it was asked for, which shows that the query arrives at the bundler
  // unchanged.
  const bundler = createServer((request, response) => response.end(`built ${request.url}`));
  await new Promise<void>(resolve => bundler.listen(0, '127.0.0.1', resolve));
  const { port } = bundler.address() as AddressInfo;
  const worked = await startDemoServer({ bundler: `http://127.0.0.1:${port}` });
  const ask = async (address: string) => (await exchange('GET', worked.url + address)).text;

  expect(await ask('/index.ts.bundle?dev=true')).toBe('built /index.ts.bundle?dev=true');
  // The demo's own web pages come before the app, so the bundler isn't asked for this one.
  expect(await ask('/tasot')).toContain('Jäsentasot');
  // Connections kept open for reuse would hold up the closing, so they are ended first.
  bundler.closeAllConnections();
  await new Promise(resolve => bundler.close(resolve));
  // With the bundler gone, the guest gets a page that says so instead of a broken connection.
  expect(await ask('/')).toContain('The bundler is starting');
  await worked.close();
});
