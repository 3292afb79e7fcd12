import { watched } from '../watched';
import type { CardScanner, ScanOptions } from './contract';

type Scan = ScanOptions & { takeTestCard(): void; cancel(): void };

/** The scan whose window is on the screen. */
export const openScan = watched<Scan | null>(null);

/** Stands in for a scanner: `CardScannerWindow` offers a test card. A build with a real one has its bridge here. */
export const cardScanner: CardScanner = {
  scanCard: ({ scanInstructions }) =>
    new Promise((resolve, reject) => {
      openScan.get()?.cancel();
      openScan.set({
        scanInstructions,
        takeTestCard() {
          openScan.set(null);
          const expiryYear = new Date().getFullYear() + 3;
          resolve({ cardType: 'MasterCard', cardNumber: '5555555555554444', expiryMonth: 12, expiryYear });
        },
        cancel() {
          openScan.set(null);
          reject(new Error('The guest left the scanner'));
        },
      });
    }),
};
