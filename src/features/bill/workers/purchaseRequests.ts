import { apiRequest } from '@/core/requests/apiRequest';
import { path, type Path } from '@/core/requests/path';
import type { RootState } from '@/core/state/RootState';

const post = (address: Path) => (state: RootState, body: object) => apiRequest(state, 'POST', address, body);

export const getPurchaseRequestParams = post(path`/orders/process`);
export const getPurchaseRequestParamsV2 = post(path`/orders/shoppingcart/process`);
export const trackPurchaseResultRequest = post(path`/orders/trackingcode/clientresult`);
export const getVerifyRequest = post(path`/orders/verify`);
export const getTimeSlotsParams = post(path`/orders/timeslots`);
export const getVerifyDeliveryAddressRequest = post(path`/orders/resolve/deliveryaddress`);

export const getPurchasingOrderStatusRequest = (state: RootState, trackingCode: number | string = '') =>
  apiRequest(state, 'GET', path`/orders/trackingcode/${trackingCode}`);
export const getRefreshPurchasingOrderRequestParams = (state: RootState, orderId: string) =>
  apiRequest(state, 'GET', path`/orders/submitted/${orderId}`);
