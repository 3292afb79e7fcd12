import type { OrderRecord } from '@/api/records';
import { routeTo, type OpenerParams } from '@/core/navigation/routeTo';
import { texts } from '@/core/texts/texts';
import { codeText } from '../rules/orderTexts';

/** An order's page, with its code in the title. */
export const orderDetailsRoute = (
  order: Pick<OrderRecord, 'id' | 'verificationCode'>,
  params: Omit<OpenerParams<'OrderDetailsPage'>, 'orderId'>,
) =>
  routeTo('OrderDetailsPage', {
    navTitle: `${texts.order} ${codeText(order)}`,
    orderId: order.id,
    ...params,
  });
