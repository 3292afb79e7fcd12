export type ScannedCard = {
  cardType: string;
  cardNumber?: string;
  expiryMonth?: number;
  expiryYear?: number;
};

export type ScanOptions = { scanInstructions: string };

/** Reads a payment card with the camera. */
export interface CardScanner {
  /** Rejects when the guest leaves the scanner. */
  scanCard(options: ScanOptions): Promise<ScannedCard>;
}
