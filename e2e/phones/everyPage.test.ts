/*
 * Opens every visit on each chosen kind of phone and demands that the phone has no fault to tell
 * once it rests. Visits that stand alone get a fresh phone and server, while the others take turns
 * on one phone per kind.
 */
import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import { startDemoServer } from '../../demo/server';
import { TestClient } from '../../demo/testClient';
import {
  openPageOf,
  prepare,
  visitInTurn,
  visitsAlone,
  visitsTogether,
  type Visit,
} from '../everyPage/visits';
import type { PhoneKind } from './Phone';
import { PhoneStage } from './phoneStage';

/** Makes a phone with a demo server of its own. */
async function phoneFor(
  t: TestContext,
  kind: PhoneKind,
  { build, account }: NonNullable<Visit['alone']> = {},
) {
  const server = await startDemoServer({ secret: 'phones' });
  // Registered as soon as there is something to close, so that a failure in `prepare` leaves no
  // server running. The phone may not exist yet then, hence the `?.` below.
  t.after(server.close);
  const stage = new PhoneStage(kind, new TestClient(server.url), { ...build });
  t.after(() => stage.phone?.switchOff());
  await prepare(stage, account);
  return stage;
}

for (const kind of (process.env.PHONE ?? 'android ios').split(' ') as PhoneKind[]) {
  for (const visit of visitsAlone) {
    test(`${visit.name} on ${kind}`, async t => {
      const stage = await phoneFor(t, kind, visit.alone);
      await openPageOf(visit, stage);
      assert.deepEqual(await stage.phone.settle(), []);
    });
  }
  test(`the other pages on ${kind}`, async t => {
    const stage = await phoneFor(t, kind);
    await visitInTurn(stage, visitsTogether, visit =>
      t.test(visit.name, async () => {
        // Emptied in place, so a visit doesn't answer for the faults of the one before.
        stage.phone.faults.length = 0;
        await openPageOf(visit, stage);
        assert.deepEqual(await stage.phone.settle(), []);
      }),
    );
  });
}
