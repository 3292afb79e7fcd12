/*
 * Orders food in the app's release on both kinds of phone, with and without the services, from the
 * home page to the thanks. Each test has its own demo server and phone, so the four can run side
 * by side. A test passes only if the phone has noted no fault and the server no violation by the
 * end. With the services, a push about the order follows.
 */
import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { startDemoServer } from '../../demo/server';
import { TestClient } from '../../demo/testClient';
import { Phone, type PhoneKind } from './Phone';

async function orderFromHome(phone: Phone, hasTerminal: boolean) {
  await phone.press(/^Revontulet – Korpit/);
  await phone.press('Selvä!');
  await phone.pressTwice('Nouda tiskiltä', /^Tiski 2/);
  // Still the list of shops: the second tap has opened none.
  await phone.see(/^Pääaulan iso tiski/);
  await phone.press(/^Tiski 2/);
  // The shops beside it are drawn too, and sell most of the same.
  await phone.pressIn('Falafelrulla');
  await phone.press('Kassalle');
  await phone.press(/^Tilaa:/);
  await phone.press('Kyllä');
  // Without the terminal the app asks for the card's security code itself.
  if (!hasTerminal) {
    await phone.fill('Turvakoodi', '123');
    await phone.press(/^Maksa /);
  }
  await phone.see('Kiitos tilauksesta!');
}

async function getPush(phone: Phone, world: TestClient) {
  const [order] = await world.control('GET', '/orders');
  const orderStatus = { orderId: order.id, code: 'ready', timestamp: Date.now() };
  // The content travels as JSON text within one field, and the flags beside it are text too, since
  // a push message's data holds only strings.
  const tavlero = JSON.stringify({ type: 'orderstatus', pnId: 'valmis', message: 'Valmis!', orderStatus });
  phone.putAway();
  phone.receive({ data: { tavlero, silentInForeground: 'false', silentInBackground: 'false' } });
  // The scheduler's calls are noted as service, method and arguments, so this one begins with
  // notifications.scheduleNotificationAsync and has the message among its arguments.
  await phone.until('notification', () =>
    phone.calls.some(call => call.startsWith('notifications.schedule') && call.includes('Valmis!')),
  );
  await phone.until('receipt', async () => {
    // The receipt is looked up by the pnId that was sent above.
    const receipts = await world.control('GET', '/requests?path=/pushnotifications/valmis/received');
    return receipts.length > 0;
  });
}

describe('the release goes from the home page to a paid order', { concurrency: true }, () => {
  for (const kind of ['android', 'ios'] satisfies PhoneKind[]) {
    for (const services of [false, true]) {
      test(`on ${kind} ${services ? 'with the services, and gets a push' : 'without the services'}`, async t => {
        const server = await startDemoServer({ secret: 'phones' });
        // Clean-up is registered as soon as there is something to clean, so a step that fails
        // later still stops the server, and the phone below.
        t.after(server.close);
        const world = new TestClient(server.url);
        await world.control('POST', '/login', { email: 'vakio@esimerkki.test' });
        const phone = new Phone(kind, '.cache/phones/release', server.url, { services });
        t.after(() => phone.switchOff());
        if (!services) {
          await phone.press('OK');
          // Taking the expected fault off the list lets the check at the end demand an empty one.
          assert.match(phone.faults.pop()!, /^'Build settings:', 'GOOGLE_SERVICES_\w+ is not set/);
        }
        await orderFromHome(phone, services);
        if (services) await getPush(phone, world);
        assert.deepEqual(phone.faults, []);
        assert.deepEqual(await world.violations(), []);
      });
    }
  }
});
