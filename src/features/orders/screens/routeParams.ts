export {};

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    OrderDetailsPage: { orderId: string };
  }
}
