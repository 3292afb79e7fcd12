export {};

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    SeatSelectPage: {
      /** Goes on once the seat is chosen, instead of going back. */
      onSubmit?: () => void;
    };
  }
}
