import type { Endpoints } from '../wire/endpoint';
import { accountEndpoints } from './account';
import { billEndpoints } from './bill';
import { cardEntryEndpoints } from './cardEntry';
import { catalogueEndpoints } from './catalogue';
import { codesEndpoints } from './codes';
import { couponsEndpoints } from './coupons';
import { dormantEndpoints } from './dormant';
import { matchDayEndpoints } from './matchDay';
import { membershipEndpoints } from './membership';
import { noticesEndpoints } from './notices';
import { ordersEndpoints } from './orders';
import { payLaterEndpoints } from './payLater';
import { paymentsEndpoints } from './payments';
import { sessionEndpoints } from './session';
import { shoppingCartEndpoints } from './shoppingCart';
import { ticketsEndpoints } from './tickets';

/** The platform's API, below the server's address ("http://localhost:8080/user"). */
export const endpoints: Endpoints = {
  ...sessionEndpoints,
  ...accountEndpoints,
  ...catalogueEndpoints,
  ...cardEntryEndpoints,
  ...ordersEndpoints,
  ...billEndpoints,
  ...shoppingCartEndpoints,
  ...paymentsEndpoints,
  ...ticketsEndpoints,
  ...payLaterEndpoints,
  ...couponsEndpoints,
  ...membershipEndpoints,
  ...codesEndpoints,
  ...noticesEndpoints,
  ...matchDayEndpoints,
  ...dormantEndpoints,
};
