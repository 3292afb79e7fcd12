import type { SubmitOrderReply } from '@/api/records';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    SiirtoPurchasing: { siirtoOrder: SubmitOrderReply };
  }
}
