import { useEffect } from 'react';
import { constants } from '@/core/helpers/constants';
import { setKeyboardState } from '@/core/navigation/uiReducer';
import { selectAppState, setAppState } from '@/core/session/appSettingsReducer';
import { getUserToken } from '@/core/session/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { BeaconsContainer } from '@/features/beacons/components/BeaconsContainer';
import { shouldComponentBeaconsRender } from '@/features/beacons/rules/shouldComponentBeaconsRender';
import { CartSynchronizer } from '@/features/cart/cartCopy/CartSynchronizer';
import { selectActiveOrders } from '@/features/orders/state/orderSelectors';
import { keyboard } from '@/platform/keyboard/keyboard';
import { logError } from '@/platform/logError';
import { storage } from '@/platform/storage/storage';
import { AppStateWatcher } from './AppStateWatcher';

/** Tells the store what happens on the phone, and the phone who its guest is. */
export function SystemListeners() {
  const dispatch = useAppDispatch();
  const lookForBeacons = useAppSelector(state =>
    shouldComponentBeaconsRender(selectActiveOrders(state), selectAppState(state)),
  );

  useEffect(() => {
    const endings = [
      keyboard.onShown(() => dispatch(setKeyboardState(true))),
      keyboard.onHidden(() => dispatch(setKeyboardState(false))),
    ];
    return () => endings.forEach(end => end());
  }, [dispatch]);

  // The first one is stored by the start.
  useStoreChange(getUserToken, (userId, before) => {
    if (!userId || !before) return;
    storage
      .setItem(constants.asyncStorageKeys.userIdToken, userId)
      .catch(error => logError('User id', error));
  });

  return (
    <>
      <BeaconsContainer shouldBeaconsBeRendered={lookForBeacons} />
      <AppStateWatcher setAppState={state => dispatch(setAppState(state))} />
      <CartSynchronizer />
    </>
  );
}
