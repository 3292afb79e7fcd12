/*
 * Checks that delivery times are matched to the cart's type whatever the letter case, and that a
 * fitting one is preselected.
 */
import { deliveryTimeOf } from './deliveryTimeOf';

it.each([['pickup'], ['PICKUP']])('offers the times for "%s", however the cart writes it', type => {
  const times = [
    { id: 'seats', name: 'Heti', acceptedDeliveryTypes: ['SEAT'] },
    { id: 'break', name: 'Erätauolla', acceptedDeliveryTypes: [type] },
  ];
  expect(deliveryTimeOf(times, 'Pickup', null)).toEqual({
    options: [times[1]],
    shown: times[1],
    id: 'break',
  });
});
