/*
 * Holds the fixed shop that SingleShopPage draws, and the id of the event whose products and seats
 * it loads for it.
 */
import type { ShopRecord } from '@/api/records';

export const SAMPLE_EVENT_ID = '6e5bd28f-e6b0-4997-81c0-1bb2c43d03c2';

/**
 * The products are ids alone. Their records come from the store, so until those are loaded the
 * shop has nothing to list.
 */
export const sampleShop: ShopRecord = {
  id: 'a60ac573-8635-4986-95d9-01279783a57c',
  name: 'Mallikioski',
  deliveryType: 'pickup',
  pickupPoint: 'Mallikioski, pääaula',
  shortDescription: 'Pientä purtavaa ja kylmät juomat.',
  minimumOrderSum: 0,
  // The brand's own picture, which needs no server.
  imageUrl: null,
  infoUrl: null,
  products: [
    '3ba7670f-6dc9-4fa8-90bf-d3a083eccff7',
    'fce2ad6d-85d2-43d5-b605-93f9ae44cc4a',
    'da2e5dfc-28a1-4d49-a699-3cc63d6b38ce',
    '8d584d2b-9585-405d-b50e-b76ecedd14ea',
    '8b132652-7bfa-4772-aa4a-6515541f0099',
    'eb79ef62-5457-4078-9e3c-06209b9eefac',
  ],
  mapImageUrl: null,
  mapImageCoordinates: '0.5/0.5',
  disabledPaymentMethods: ['afterpay'],
};
