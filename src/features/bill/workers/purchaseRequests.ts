import { apiRequest } from '@/core/requests/apiRequest';
import { pathSegment } from '@/core/requests/pathSegment';
import type { RootState } from '@/core/state/RootState';

const post = (path: string) => (state: RootState, body: object) => apiRequest(state, 'POST', path, body);

export const getPurchaseRequestParams = post('/orders/process');
export const getPurchaseRequestParamsV2 = post('/orders/shoppingcart/process');
export const trackPurchaseResultRequest = post('/orders/trackingcode/clientresult');
export const getVerifyRequest = post('/orders/verify');
export const getTimeSlotsParams = post('/orders/timeslots');
export const getVerifyDeliveryAddressRequest = post('/orders/resolve/deliveryaddress');

export const getPurchasingOrderStatusRequest = (state: RootState, trackingCode: number | string = '') =>
  apiRequest(state, 'GET', `/orders/trackingcode/${trackingCode}`);
export const getRefreshPurchasingOrderRequestParams = (state: RootState, orderId: string) =>
  apiRequest(state, 'GET', `/orders/submitted/${pathSegment(orderId)}`);
