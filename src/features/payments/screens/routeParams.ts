import type { SubmitOrderReply } from '@/api/records';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    SelectCreditCard: { listType: 'SELECT_LIST' | 'VIEW_LIST' };
    CardSettings: { deleteCreditCard?: () => void };
    SiirtoPurchasing: { siirtoOrder: SubmitOrderReply };
  }
}
