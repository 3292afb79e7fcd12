import type { PromoCodeRecord } from '@/api/records';
import { apiRequest } from '@/core/requests/apiRequest';
import { fetchData, type FetchFailure } from '@/core/requests/fetchData';
import { openQuestions } from '@/core/requests/openQuestions';
import { path } from '@/core/requests/path';
import { withTimeout } from '@/core/requests/withTimeout';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { getUserProfileData } from '@/features/account/state/userActions';
import {
  getProductsSourceEntity,
  reloadPlace,
  reloadProducts,
} from '@/features/dataSource/state/productsSource';
import { feeName } from '../rules/feeName';
import type { PriceInput } from '../rules/priceOf';
import { removePromoCode, setPromoCodeDiscount } from '../state/cartActions';
import type { PromoCodeDiscount } from '../state/CartFields';
import { isCodeRefused } from '../state/cartPromoCode';
import { selectDiscountWaits, selectPromoCode, selectPromoCodeDiscount } from '../state/cartSelectors';

/** The guest doesn't wait longer. What isn't answered by then stays as it was. */
export const PATIENCE = 5000;

type Part = { ask: (store: AppStore) => unknown; nameOf: (input: PriceInput) => string };

/** With the products come their shop's terms, and with the place its times of delivery. */
const goods: Part = { ask: store => reloadProducts(store, true), nameOf: () => texts.cartTotal };
const askProfile = ({ dispatch }: AppStore) => dispatch(getUserProfileData());

/**
 * All that a cart's price is made of: how to ask for it, and its name on the cart page. What isn't asked for anew would
 * be charged as it was, and the order then refused. `purchase.test.ts` changes each at the server.
 */
export const priceParts: Record<keyof PriceInput, Part> = {
  cartTotal: goods,
  products: goods,
  deliveryType: goods,
  fees: { ask: reloadPlace, nameOf: ({ deliveryType }) => feeName(deliveryType) },
  membershipPercent: { ask: askProfile, nameOf: () => texts.memberShipDiscount },
  discountAccount: { ask: askProfile, nameOf: () => texts.discountAccountText },
  promoCodeDiscount: { ask: askPromoCode, nameOf: () => texts.promoCodeDiscount },
};

export async function askForPrice(store: AppStore) {
  const changes = openQuestions.changes();
  await askForParts(store);
  // Those that a change has overtaken may have had no time left for their newest answer.
  if (changes !== openQuestions.changes()) await askForParts(store);
}

async function askForParts(store: AppStore) {
  const questions = new Set(Object.values(priceParts).map(({ ask }) => ask));
  const answers = Promise.allSettled([...questions].map(ask => ask(store)));
  await withTimeout(answers, PATIENCE, null).catch(() => null);
}

/** It may have ended, or been used in another cart. Only the server's word takes it away, no failed question. */
async function askPromoCode({ getState, dispatch }: AppStore) {
  const code = selectPromoCode(getState());
  const source = getProductsSourceEntity(getState());
  if (!code || !source || !selectPromoCodeDiscount(getState())?.isPromoCode) return;
  const { url, options } = apiRequest(
    getState(),
    'GET',
    path`/promocode?promoCode=${code}&eventId=${source.id}`,
  );
  type Reply = Partial<PromoCodeRecord> | null | undefined;
  const response = await fetchData<Reply>(url, options).then(
    answer => answer.response,
    ({ http }: FetchFailure): Reply => (isCodeRefused(http?.response.status) ? {} : null),
  );
  const state = getState();
  if (!response || selectPromoCode(state) !== code) return;
  const discount: PromoCodeDiscount = { ...response, isPromoCode: true };
  if (!discount.code) dispatch(removePromoCode(code));
  else if (JSON.stringify(discount) !== JSON.stringify(selectPromoCodeDiscount(state)))
    dispatch(setPromoCodeDiscount(code, discount, selectDiscountWaits(state)));
}
