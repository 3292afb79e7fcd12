import type { OrderRecord } from '@/api/records';
import { routeTo, type OpenerParams } from '@/core/navigation/routeTo';
import { texts } from '@/core/texts/texts';

/** An order's page, with its code in the title. */
export const orderDetailsRoute = (
  { id, verificationCode }: Pick<OrderRecord, 'id' | 'verificationCode'>,
  params: Omit<OpenerParams<'OrderDetailsPage'>, 'orderId'>,
) =>
  routeTo('OrderDetailsPage', {
    navTitle: `${texts.order} ${verificationCode?.toUpperCase() ?? ''}`,
    orderId: id,
    ...params,
  });
