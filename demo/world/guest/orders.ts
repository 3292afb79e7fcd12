/*
 * Expands short handwritten orders into full order records, using the shops, products and fees of
 * the world that is passed in. makeOrders takes the active and the finished entries through the
 * same conversion, which looks up names and prices, adds up the total and dates the statuses. The
 * shops and products must be in the lookup before it is called, since an unknown id throws.
 */
import type { OrderDelivery, OrderRecord, OrderStatusCode, ProductRecord } from '../../../src/api/records';
import { randomCode, type Random } from '../random';
import { DAY, HOUR, MINUTE } from '../times';
import type { WorldShop } from '../World';

/** An order as it is written here: the rest follows from the shop and its products. */
type OrderEntry = {
  id: string;
  /** The event or the venue at which it was made. */
  event?: string;
  /**
   * Each entry names either an event or a venue; if both were given, the event would decide the
   * name and the fees.
   */
  venue?: string;
  shop: string;
  /** Product id → how many, and which options. */
  items: Record<string, number | { count: number; options: string[] }>;
  /** Sector, row and seat. */
  seat?: [string, string, string];
  createdAt: number;
  /** Oldest first; each some minutes after the one before. */
  statuses: OrderStatusCode[];
  /**
   * Shown with the newest status only.
   */
  etaMinutes?: number;
  userRating?: number;
};

function activeOrders(now: number): OrderEntry[] {
  // Which list an order belongs to is decided by hand, not by its last status. createdAt must lie
  // far enough back for the statuses, two minutes apart, to fit before now: four of them need at
  // least six minutes.
  return [
    {
      id: 'tilaus-nouto',
      event: 'revontulet-korpit',
      shop: 'tiski1',
      items: { makkara: { count: 2, options: ['Sinappi'] }, kahvi: 2 },
      createdAt: now - 9 * MINUTE,
      statuses: ['submitted', 'payed', 'accepted', 'preparing'],
      etaMinutes: 10,
    },
    {
      id: 'tilaus-katsomo',
      event: 'revontulet-korpit',
      shop: 'katsomotarjoilu',
      items: { hampurilainen: { count: 1, options: ['Pekoni', 'Suolakurkku'] }, lahdevesi: 1 },
      seat: ['A', '12', '7'],
      createdAt: now - 24 * MINUTE,
      statuses: ['submitted', 'payed', 'accepted', 'preparing', 'ready'],
    },
  ];
}

function finishedOrders(now: number): OrderEntry[] {
  return [
    {
      id: 'tilaus-lounas',
      venue: 'ravintola-halla',
      shop: 'hallankeittio',
      items: { lohikeitto: 2, kahvi: 1 },
      createdAt: now - 2 * DAY,
      statuses: ['submitted', 'payed', 'preparing', 'ready', 'completed'],
      userRating: 4,
    },
    {
      id: 'tilaus-visa',
      event: 'keskiviikkovisa',
      shop: 'hallanbaari',
      items: { pihkaipa: 2, suolarinkeli: 1 },
      createdAt: now - DAY - 2 * HOUR,
      statuses: ['submitted', 'payed', 'preparing', 'ready', 'completed'],
    },
    {
      id: 'tilaus-hylatty',
      venue: 'grilli-yokyopeli',
      shop: 'yokyopeli',
      items: { yomakkara: 3 },
      createdAt: now - 6 * DAY,
      statuses: ['submitted', 'payed', 'rejected'],
    },
    {
      id: 'tilaus-palautettu',
      venue: 'revontulihalli',
      shop: 'fanikauppa',
      items: { fanipaita: { count: 1, options: ['L'] } },
      createdAt: now - 13 * DAY,
      statuses: ['submitted', 'payed', 'accepted', 'refunded'],
    },
    {
      id: 'tilaus-ohjelma',
      venue: 'revontulihalli',
      shop: 'lippukauppa',
      items: { sahkoinenohjelma: 1, pysakointi: 1 },
      createdAt: now - 20 * DAY,
      statuses: ['submitted', 'payed', 'completed'],
      userRating: 3,
    },
  ];
}

type Lookup = {
  now: number;
  random: Random;
  products: Map<string, ProductRecord>;
  shops: Map<string, WorldShop>;
  /** Of an event or a venue. */
  source: (id: string) => { name: string; deliveryFee?: number; pickupFee?: number };
  /** The member's discount, as a share. */
  discount: number;
};

export function makeOrders(lookup: Lookup): { active: OrderRecord[]; finished: OrderRecord[] } {
  // Both lists draw from the same random in turn, active orders first, so adding or moving an
  // entry can change the codes and numbers of those after it.
  return {
    active: activeOrders(lookup.now).map(entry => orderRecord(entry, lookup)),
    finished: finishedOrders(lookup.now).map(entry => orderRecord(entry, lookup)),
  };
}

function orderRecord(entry: OrderEntry, { random, products, shops, source, discount }: Lookup): OrderRecord {
  const shop = found(shops, entry.shop);
  const sourceId = entry.event ?? entry.venue ?? '';
  const { name, deliveryFee = 0, pickupFee = 0 } = source(sourceId);
  // A seat means the order is brought there, so the delivery fee applies; without one it is the
  // pickup fee. Either is 0 if the source names none.
  const deliveryPrice = entry.seat ? deliveryFee : pickupFee;

  const lines = Object.entries(entry.items).map(([productId, line]) => {
    const { count, options } = typeof line === 'number' ? { count: line, options: [] } : line;
    return { product: found(products, productId), count, options };
  });
  // The sum starts from the fee, which is thus never discounted. With a discount of 0.1, two
  // products at 10 that allow it and a fee of 2 give 2 + 10 × 2 × 0.9 = 20.
  const total = lines.reduce((sum, { product, count }) => {
    const share = product.allowMembershipDiscounts ? 1 - discount : 1;
    return sum + product.price * count * share;
  }, deliveryPrice);

  // Item prices stay undiscounted, so they can add up to more than the total, which is rounded to
  // cents. Statuses are dated oldest first and then reversed, which puts the newest at index 0,
  // where the estimate is attached: tilaus-nouto gets its 10 minutes on preparing, dated three
  // minutes before now. The reversal works on the mapped copy, not on the entry.
  return {
    id: entry.id,
    creationTime: entry.createdAt,
    verificationCode: randomCode(random, 4),
    orderNumber: 1000 + Math.floor(random() * 9000),
    originalTotalPrice: Math.round(total * 100) / 100,
    deliveryPrice,
    items: lines.map(({ product, count, options }) => ({
      productId: product.id,
      productName: product.name,
      price: product.price,
      count,
      selectedOptions:
        options.length > 0 ? [{ optionName: product.options?.name ?? '', optionValues: options }] : [],
      deliveryCategory: shop.deliveryType,
      productCategoryId: shop.id,
    })),
    delivery: delivery(shop, entry.seat),
    paymentMethod: { methodName: 'Visa' },
    event: entry.event ? { id: entry.event, name } : null,
    venue: entry.venue ? { id: entry.venue, name } : null,
    statuses: entry.statuses
      .map((code, index) => ({ code, timestamp: entry.createdAt + index * 2 * MINUTE }))
      .reverse()
      .map((status, index) =>
        index === 0 && entry.etaMinutes ? { ...status, etaMinutes: entry.etaMinutes } : status,
      ),
    ...(entry.userRating ? { userRating: entry.userRating } : {}),
  };
}

function delivery(shop: WorldShop, seat: OrderEntry['seat']): OrderDelivery {
  // The price here stays 0 because the fee is already in the order's deliveryPrice. Seat values
  // must follow the order of levelNames; A, 12 and 7 are joined to A / 12 / 7.
  return {
    type: shop.deliveryType.toLowerCase() as OrderDelivery['type'],
    price: 0,
    pickupPoint: shop.pickupPoint ?? null,
    seat: seat
      ? { levelNames: ['Katsomo', 'Rivi', 'Paikka'], levelValues: seat, name: seat.join(' / ') }
      : null,
  };
}

function found<Value>(map: Map<string, Value>, id: string): Value {
  const value = map.get(id);
  // Stops the building of the world at a mistyped id instead of letting an incomplete order
  // through.
  if (!value) throw new Error(`The demo world has no "${id}"`);
  return value;
}
