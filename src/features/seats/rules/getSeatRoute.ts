import type { SeatValue } from '@/api/records';

/** "A / 12 / 3": a seat as guests read it. */
export const getSeatRoute = (route: readonly (SeatValue | null)[]) => route.join(' / ');
