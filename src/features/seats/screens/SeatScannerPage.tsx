/*
 * Turns a scanned text into choices in the store. The text is parsed against the prefix expected
 * here, its place is compared with the current one, and its labels are matched with the seat map.
 * State is read at the moment of the scan, not at render.
 */
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';
import { toast } from '@/platform/toast/toast';
import { CodeScanner } from '@/ui/scanner/CodeScanner';
import { matchSeat, parseSeatCode } from '../rules/seatCode';
import { setSelectedItem } from '../state/seatActions';
import { selectExpectedSeatCode } from '../state/seatCodeSelectors';
import { selectSeatTree } from '../state/seatSelectors';

/** Fills the pickers of the seat page from the code on a seat. Saving it is left to the guest. */
export function SeatScannerPage({ navigator }: ScreenProps<'SeatScannerPage'>) {
  const { getState, dispatch } = useAppStore();

  const onRead = (text: string) => {
    const { prefix, placeId } = selectExpectedSeatCode(getState());
    const code = parseSeatCode(text, prefix);
    // The page closes before the checks, so a rejected code leads back too.
    navigator.pop();
    if (!code) return showAlert(texts.wrongScannedPrefixTitle, texts.wrongScannedPrefixText);
    if (code.placeId !== placeId) return toast.show(texts.wrongScannedPrefixText, { length: 'LONG' });

    const seat = matchSeat(selectSeatTree(getState()), code.labels);
    // Top level first, because choosing at one level clears the later ones.
    seat.forEach((value, level) => dispatch(setSelectedItem(level, value)));
    // One toast for each unmatched label: A/13/7 on a map without row 13 gives two.
    code.labels.slice(seat.length).forEach(() => toast.show(texts.wrongScannedSeatText, { length: 'LONG' }));
  };

  return <CodeScanner onRead={onRead} />;
}
