/**
 * Types the route's stampCardId; the empty export makes the declaration an augmentation.
 */
export {};

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    StampCardDetailsPage: { stampCardId: string };
  }
}
