import type { OrderRecord } from '../../src/api/records';
import type { Demo } from './Demo';
import type { Guest } from './guests';
import { sendNotice } from './notices';

/** An order that waits to be paid in another app. It is in none of the guest's lists, and has spent nothing yet. */
export type PendingOrder = {
  order: OrderRecord & { deepLinkUrl: string };
  waitingView: string;
  /** Spends its discounts and hands it to the kitchen. */
  accept(): void;
};

/** The methods that are paid in another app, and the view that waits for each. */
export const waitingViews: Record<string, string | undefined> = {
  nordeasiirto: 'nordeasiirto',
  mobilepay: 'mobilepay_oidc',
};

export const findPendingOrder = (demo: Demo, id: string) =>
  demo.guests.find(guest => guest.pendingOrders.has(id))?.pendingOrders.get(id)?.order;

/** The money has come: the order is open from now on, and its guest is told. Nothing when it doesn't wait. */
export function settlePendingOrder(demo: Demo, id: string) {
  const guest: Guest | undefined = demo.guests.find(({ pendingOrders }) => pendingOrders.has(id));
  const pending = guest?.pendingOrders.get(id);
  if (!guest || !pending) return undefined;
  guest.pendingOrders.delete(id);
  pending.accept();
  sendNotice(demo, guest, { type: 'updatesubmittedorder', purchaseOrderId: id });
  return pending.order;
}
