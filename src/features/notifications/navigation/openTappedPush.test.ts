import type { PushPayload } from '@/api/records';
import { startOfflineApp } from '@/app/testOfflineApp';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { routeTo } from '@/core/navigation/routeTo';
import { openTappedPush } from './openTappedPush';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.useFakeTimers();

async function tap(payload: Omit<PushPayload, 'pnId'>, routes: RouteRecord[]) {
  const app = startOfflineApp();
  await app.signIn({ stampcards: { items: [], pageCount: 1, pageSize: 10 } });
  const navigator: Partial<Navigator> = {
    getCurrentRoutes: () => routes,
    push: route => void routes.push(route),
    replace: route => void routes.splice(-1, 1, route),
    popToRoute: route => void routes.splice(routes.indexOf(route) + 1),
  };
  openTappedPush({ pnId: 'n1', ...payload }, app.store, navigator as Navigator, false);
  return routes;
}

it('goes back to an order page that lies deeper, and gives it the tapped order', async () => {
  const other = routeTo('OrderDetailsPage', { orderId: '1', navTitle: 'Tilaus XX', isActiveOrder: true });
  const routes = await tap(
    { type: 'orderstatus', orderStatus: { orderId: '7', code: 'completed', verificationCode: 'AB' } },
    [routeTo('ZefStartPage'), other, routeTo('MarketingMessagesList')],
  );
  expect(routes).toMatchObject([{}, { orderId: '7', navTitle: 'Tilaus AB', isActiveOrder: true }]);
});

it('opens no stamp card that the guest doesn’t have', async () => {
  const routes = await tap({ type: 'updatestamps', stampCardId: 'other' }, [routeTo('ZefStartPage')]);
  expect(routes).toHaveLength(1);
});
