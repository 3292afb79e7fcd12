import { sameCode } from '../state/codes';
import type { Endpoints } from '../wire/endpoint';
import { Refusal } from '../wire/Refusal';

export const codesEndpoints: Endpoints = {
  // A discount waits for the guest's next order; a recommendation is then submitted by the app.
  'PUT /actioncode': ({ demo, guest, query }) => {
    const code = query.get('code');
    const action = demo.world.actionCodes.find(other => sameCode(other.code, code));
    if (!action || guest.usedCodes.includes(action.code)) {
      throw new Refusal(400, 'Koodi ei kelpaa', 'Koodi on väärä tai se on jo käytetty.');
    }
    guest.usedCodes.push(action.code);
    const { discount, membership } = action.result;
    if (discount) guest.discounts.push({ ...discount });
    if (membership) guest.profile.membership = { ...membership };
    return action.result;
  },
};
