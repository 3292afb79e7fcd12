import { newerPushTypes } from '@/api/pushTypes';
import type { PushType } from '@/api/records';
import type { ParsedNotification } from './parseRemoteMessage';

const isOfType = (type: PushType) => (notification: ParsedNotification) => notification.type === type;

export const isOrderStatusNotification = isOfType(newerPushTypes.ORDER_STATUS);
export const isMarketingMessageNotification = isOfType(newerPushTypes.MARKETING_MESSAGE);
export const isProfileUpdatedNotification = isOfType(newerPushTypes.PROFILEUPDATED);
export const isTicketedCouponsNotification = isOfType(newerPushTypes.UPDATE_TICKETED_COUPONS);
export const isCouponsNotification = isOfType(newerPushTypes.UPDATE_COUPONS);
