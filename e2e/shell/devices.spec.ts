import { fillCart, openMatch, orderAndPay, said, signIn, test, THANKS } from '../support';

const refusals: Record<string, () => void> = {
  'has no room left': () => {
    Storage.prototype.setItem = () => {
      throw new DOMException('The quota has been exceeded', 'QuotaExceededError');
    };
  },
  'blocks cookies': () => {
    const refuse = () => {
      throw new DOMException('Access is denied for this document', 'SecurityError');
    };
    Object.defineProperty(window, 'localStorage', { get: refuse });
    IDBFactory.prototype.open = refuse;
  },
};

for (const [fault, refuse] of Object.entries(refusals)) {
  test(`a guest whose browser ${fault} orders and pays`, async ({ page, control }) => {
    await page.addInitScript(refuse);
    await signIn(control);
    await openMatch(page);
    await fillCart(page, 'tiski2', 'grillilautanen');
    await orderAndPay(page);
    await said(page, THANKS);
  });
}
