import type { PaymentMethod, SubmitOrderReply } from '@/api/records';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    SelectCreditCard: { listType: 'SELECT_LIST' | 'VIEW_LIST'; onSelectCc?: (card: PaymentMethod) => void };
    CardSettings: { deleteCreditCard?: () => void };
    SiirtoPurchasing: { siirtoOrder: SubmitOrderReply };
  }
}
