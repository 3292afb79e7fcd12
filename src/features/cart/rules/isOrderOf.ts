import type { OrderItem, OrderRecord, SubmitOrderPayload } from '@/api/records';
import type { CartLine } from '../state/CartFields';
import { selectedOptionsOf } from './submitOrderPayload';

/** As it was sent, or as the server has it. */
type Order = Pick<SubmitOrderPayload | OrderRecord, 'items' | 'event' | 'venue'>;

/** The event or venue that an order goes to. */
export const sourceIdOf = ({ event, venue }: Order) => (event ?? venue)?.id ?? null;

type Piece = Pick<OrderItem, 'productId' | 'count' | 'selectedOptions'>;

/** Only what was chosen counts: a line that has been through the cart copy has lost its empty lists. */
const chosenOf = ({ selectedOptions }: Piece) =>
  (selectedOptions ?? []).flatMap(option => option.optionValues ?? option.optionValue ?? []);

const textOf = (pieces: Piece[]) =>
  pieces
    .map(piece => JSON.stringify([piece.productId, piece.count, chosenOf(piece)]))
    .sort()
    .join();

type Cart = { sourceId: string | null; shopId: string | null | undefined; lines: CartLine[] };

/** Whether this very cart was ordered: the same lines, from the same shop of the same event or venue. */
export const isOrderOf = (order: Order, { sourceId, shopId, lines }: Cart) =>
  sourceIdOf(order) === sourceId &&
  order.items.every(item => item.productCategoryId === (shopId ?? undefined)) &&
  textOf(order.items) ===
    textOf(
      lines.map(line => ({
        productId: line.id,
        count: line.count,
        selectedOptions: selectedOptionsOf(line),
      })),
    );
