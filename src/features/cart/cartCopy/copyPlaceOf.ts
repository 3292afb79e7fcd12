import { DB_ROUTES } from '@/core/database/FirebaseDatabase';
import type { RootState } from '@/core/state/RootState';
import { selectProfileCopy } from '@/features/account/state/userSelectors';
import { getSelectedEntityId } from '@/features/dataSource/state/mainSelectors';

export type CopyPlace = { id: string; userId: string; route: string };

/** Where the cart's copy lies: one a guest and event or venue. Without a known guest there is none. */
export function copyPlaceOf(state: RootState): CopyPlace | undefined {
  const userId = selectProfileCopy(state).id;
  const sourceId = getSelectedEntityId(state);
  if (typeof userId !== 'string' || !userId || !sourceId) return undefined;
  return { id: `${userId}/${sourceId}`, userId, route: `${DB_ROUTES.user.shoppingCart}/${sourceId}` };
}
