import type { Notice, OrderRecord, OrderStatus, OrderStatusCode, SubmitOrderPayload } from '@/api/records';
import type { AppAction } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { plain } from '@/core/state/maps/plain';
import { injectReducer } from '@/core/state/slice';
import { answer } from '@/core/state/testStore';
import { getMaxStatusTimestamp } from '../rules/getMaxStatusTimestamp';
import * as actions from './orderActions';
import { orderReducer } from './orderReducer';

const reducer = injectReducer(orderReducer.initial(), orderReducer.handlers);
const after = (...steps: AppAction[]) => plain(steps.reduce(reducer, orderReducer.initial()));

const status = (code: OrderStatusCode, timestamp: number): OrderStatus => ({ code, timestamp });
const order = (id: string, creationTime: number, ...statuses: OrderStatus[]) =>
  ({ id, creationTime, statuses: [...statuses, status('submitted', creationTime)] }) as OrderRecord;
const push = (orderId: string, code: OrderStatusCode, timestamp: number) =>
  actions.updateOrderStatusByPN({ orderId, code, timestamp });

const open = actions.getUserActiveOrders([order('old', 1), order('new', 2)]);
const history = answer(actions.getUserAllOrders(), [order('done', 0, status('completed', 5))]);
const idsAndCodes = (orders: OrderRecord[]) =>
  orders.map(({ id, statuses }) => `${id}: ${statuses.map(s => s.code)}`);

it.each<[string, AppAction[], { active: string[]; history: string[] }]>([
  [
    'goes on',
    [push('old', 'ready', 9)],
    { active: ['new: submitted', 'old: ready,submitted'], history: ['done: completed,submitted'] },
  ],
  [
    'is told twice',
    [push('old', 'ready', 9), push('old', 'ready', 9)],
    { active: ['new: submitted', 'old: ready,submitted'], history: ['done: completed,submitted'] },
  ],
  [
    'is completed',
    [push('old', 'ready', 9), push('old', 'completed', 10)],
    { active: ['new: submitted'], history: ['old: completed,ready,submitted', 'done: completed,submitted'] },
  ],
  [
    'is rejected',
    [push('new', 'rejected', 9)],
    { active: ['old: submitted'], history: ['new: rejected,submitted', 'done: completed,submitted'] },
  ],
  [
    'is refunded',
    [push('new', 'refunded', 9)],
    { active: ['new: refunded,submitted', 'old: submitted'], history: ['done: completed,submitted'] },
  ],
  [
    'is refreshed by hand',
    [actions.refreshOrderStatus(null, order('new', 2, status('ready', 9), status('preparing', 8)))],
    { active: ['new: ready,preparing,submitted', 'old: submitted'], history: ['done: completed,submitted'] },
  ],
  [
    'is only known to the server, until it is refreshed',
    [
      push('paid', 'ready', 9),
      actions.refreshOrderStatus(null, order('paid', 3, status('ready', 9))),
      actions.refreshOrderStatus(null, order('over', 4, status('completed', 9))),
    ],
    {
      active: ['paid: ready,submitted', 'new: submitted', 'old: submitted'],
      history: ['over: completed,submitted', 'done: completed,submitted'],
    },
  ],
  [
    'is told of an earlier status late',
    [push('old', 'ready', 9), push('old', 'prepared', 8)],
    { active: ['new: submitted', 'old: ready,prepared,submitted'], history: ['done: completed,submitted'] },
  ],
  [
    'is in the history already, or unknown',
    [push('done', 'ready', 9), push('?', 'ready', 9)],
    { active: ['new: submitted', 'old: submitted'], history: ['done: completed,submitted'] },
  ],
])('follows an order that %s', (_, steps, expected) => {
  const { activeOrders, allOrders } = after(open, history, ...steps);
  expect({ active: idsAndCodes(activeOrders), history: idsAndCodes(allOrders) }).toEqual(expected);
});

it('takes from the poll only what is new for an open order', () => {
  const notice = (orderId: string, timestamp: number): Notice => ({
    data: {
      tavlero: {
        type: 'orderstatus',
        pnId: `${timestamp}`,
        orderStatus: { orderId, code: 'ready', timestamp },
      },
    },
  });
  const other: Notice = { data: { tavlero: { type: 'updateproducts', pnId: 'x' } } };
  const reply = [notice('old', 9), notice('old', 1), notice('done', 9), other];
  const poll = actions.fetchNewOrderStatuses(0);
  const polled = answer(poll, reply);

  expect(after(open, history, polled).statusesToUpdate).toEqual([reply[0]!.data.tavlero]);
  expect(after(open, polled, poll).statusesToUpdate).toEqual([]);
  expect(
    getMaxStatusTimestamp([order('a', 1, status('ready', 5000)), order('b', 1, status('received', 1000))]),
  ).toBe(1000);
});

describe('a submitted order', () => {
  const sent = {
    creationTime: 7,
    items: [
      { productId: 'beer', productName: 'Beer', count: 2 },
      { productId: 'pizza', productName: 'Pizza', count: 1 },
    ],
    paymentMethod: { id: 'card' },
    event: { id: 'match' },
  } as unknown as SubmitOrderPayload;
  const received = {
    ...order('fresh', 7),
    items: [{ price: 5 }, { productName: 'Pizza L' }],
    paymentMethod: { methodName: 'Visa' },
    event: { id: 'match', name: 'Match' },
  } as unknown as OrderRecord;

  it('is recorded as it was sent, completed by the server', () => {
    const reply = { submittedOrder: received, redirectView: 'orderdetails' } as const;
    const { activeOrders, ...state } = after(open, actions.setOrderInfo(reply, sent));
    expect(activeOrders.map(({ id }) => id)).toEqual(['fresh', 'new', 'old']);
    expect(activeOrders[0]).toMatchObject({
      items: [
        { productId: 'beer', productName: 'Beer', count: 2, price: 5 },
        { productId: 'pizza', productName: 'Pizza L', count: 1 },
      ],
      paymentMethod: { id: 'card', methodName: 'Visa' },
      event: { id: 'match', name: 'Match' },
    });
    expect(state).toMatchObject({ resultPageReady: true, purchaseResult: reply, submittedOrder: received });
  });

  it.each<[string, unknown[], object]>([
    [
      'the server refused, with its reason',
      [{ title: 'Closed', description: 'Open again at 10' }, new Error()],
      { title: 'Closed', description: 'Open again at 10' },
    ],
    ['the server refused without a full reason', [{ title: 'Closed' }, new Error()], {}],
    ['took too long', ['Timeout'], {}],
  ])('fails when %s', (_, errors, expected) => {
    const failures = errors.map(error => ({ type: actionTypes.SUBMIT_ORDER_FAILURE, error }));
    expect(after(...failures)).toMatchObject({ submitOrderError: expected, resultPageReady: true });
    expect(after(...failures, actions.clearSubmitError())).toMatchObject({
      submitOrderError: null,
      resultPageReady: false,
    });
  });
});

it('keeps a rating with the order, in the history first', () => {
  const both = after(
    open,
    answer(actions.getUserAllOrders(), [order('old', 1)]),
    actions.setOrderRating(3, 'old'),
  );
  expect([both.allOrders[0]!.userRating, both.activeOrders[1]!.userRating]).toEqual([3, undefined]);
  expect(after(open, actions.setOrderRating(4, 'new')).activeOrders[0]!.userRating).toBe(4);
});
