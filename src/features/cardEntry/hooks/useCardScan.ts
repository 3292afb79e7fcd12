import { useEffect } from 'react';
import { constants } from '@/core/helpers/constants';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { closeCardIo } from '@/features/payments/state/creditCardActions';
import { selectCardIoOpened } from '@/features/payments/state/creditCardSelectors';
import { cardScanner } from '@/platform/cardScanner/cardScanner';
import { keyboard } from '@/platform/keyboard/keyboard';

/** Opens the scanner when the app bar's camera is pressed. A scan that the guest leaves changes nothing. */
export function useCardScan(onNumber: (number: string) => void) {
  const { dispatch } = useAppStore();

  useStoreChange(selectCardIoOpened, opened => {
    if (!opened) return;
    dispatch(closeCardIo());
    keyboard.dismiss();
    cardScanner.scanCard(constants.scannerCreditCardConfig).then(
      ({ cardNumber = '' }) => onNumber(cardNumber),
      () => {},
    );
  });
  // A press that no page answered would leave the camera button dead.
  useEffect(() => void dispatch(closeCardIo()), [dispatch]);
}
