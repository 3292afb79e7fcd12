import type { Dispatch } from 'redux';
import type { StartData } from '@/api/records';
import { setUserProfileData } from '@/features/account/state/profileActions';
import { setCoupons } from '@/features/coupons/state/couponActions';
import { setEvents } from '@/features/events/state/eventsActions';
import { getUserActiveOrders, getUserAllOrders } from '@/features/orders/state/orderActions';
import { getCreditCards } from '@/features/payments/state/creditCardActions';
import { setStampCardsList } from '@/features/stampCards/state/stampCardsActions';
import { setTickets } from '@/features/tickets/state/ticketActions';
import { setFavoriteVenues, setVenues } from '@/features/venues/state/venuesActions';

/** Hands what the start data hold of the guest to the slices that the screens read: at a start, and after a sign-in. */
export function applyStartData(dispatch: Dispatch, data: StartData) {
  dispatch(setUserProfileData(data.user));
  dispatch(getCreditCards(data.paymentMethods));
  dispatch(setEvents(data.events));
  dispatch(setVenues(data.venues));
  dispatch(setCoupons(data.coupons));
  dispatch(setTickets(data.tickets));
  dispatch(getUserActiveOrders(data.activeOrders));
  dispatch(getUserAllOrders());
  dispatch(setFavoriteVenues(data.starredVenues));
  dispatch(setStampCardsList(data.stampcards));
}
