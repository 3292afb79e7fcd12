export type EventParams = Record<string, string | number | boolean | null | undefined>;

/** The services that count what guests do. Calls never throw and nobody waits for them. */
export interface AnalyticsServices {
  facebook: { logEvent(name: string, params?: EventParams): void };
  firebase: {
    logEvent(name: string, params?: EventParams): void;
    setUserId(userId: string | null): void;
  };
}
