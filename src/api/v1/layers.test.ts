import * as client from './apiClasses';
import { BASE_PATH, BaseAPI, RequiredError } from './base';
import type { HttpClient } from './machine/httpClient';
import { placeholdersOf, type Operation } from './machine/Operation';
import * as enums from './modelEnums';
import { operations } from './operations';

const groups = Object.entries<Record<string, Operation>>(operations);
const rows = groups.flatMap(([, group]) => Object.values(group));
const echo: HttpClient = async request => ({ status: 200, headers: {}, data: request });

describe('the table', () => {
  it('has 26 groups, keys and names in code-point order', () => {
    expect(groups.map(([key, group]) => `${key} ${Object.keys(group).length}`).join(', ')).toBe(
      'actionCodes 2, analytics 1, campaign 4, events 3, features 1, feedback 2, landingTools 1, membership 7, ' +
        'merchants 1, news 3, pOIsCombinationOfVariousTypesOfItems 2, payments 17, positioningEvents 3, products 6, ' +
        'profile 27, purchaseOrders 21, pushNotifications 3, recommendations 4, sectors 2, shoppingCart 12, ' +
        'stampcards 3, subjects 2, tickets 13, venueConfigurations 1, venues 2, wristbands 6',
    );
    for (const table of [operations, ...Object.values(operations)])
      expect(Object.keys(table)).toEqual(Object.keys(table).sort());
  });

  it('has 149 different endpoints', () => {
    const count = (fits: (row: Operation) => unknown) => rows.filter(fits).length;
    expect(['GET', 'POST', 'PUT', 'DELETE'].map(method => count(row => row.method === method))).toEqual([
      76, 47, 22, 4,
    ]);
    expect([
      count(row => row.body),
      count(row => placeholdersOf(row).length),
      count(row => row.query),
    ]).toEqual([57, 52, 48]);
    expect(new Set(rows.map(({ method, path }) => method + path.replace(/\{\w+\}/g, '*'))).size).toBe(149);
  });

  it('gives each group a real class, exported under its name beside the three other layers', () => {
    const exported: Record<string, { name: string; prototype: object }> = { ...client };
    expect(Object.keys(exported)).toHaveLength(4 * 26);
    for (const [key, group] of groups) {
      const name = `Enduser${key.replace(/^./, first => first.toUpperCase())}Api`;
      const { prototype } = exported[name]!;
      expect([exported[name]!.name, prototype instanceof BaseAPI]).toEqual([name, true]);
      expect(Object.getOwnPropertyNames(prototype)).toEqual(['constructor', ...Object.keys(group)]);
      expect(Object.keys(exported)).toEqual(
        expect.arrayContaining([`${name}Requests`, `${name}Fp`, `${name}Factory`]),
      );
    }
  });
});

describe('a request', () => {
  const cart = client.EnduserShoppingCartApiRequests();
  const orders = client.EnduserPurchaseOrdersApiRequests();
  const profile = client.EnduserProfileApiRequests();
  const pois = client.EnduserPOIsCombinationOfVariousTypesOfItemsApiRequests();
  const _ = undefined;

  it.each([
    [
      'POST /user/events/a%2Fb%207/orders?noResponse=true&failStatus=500 {"n":1}',
      () => orders.insertOrder('a/b 7', _, true, _, 500, { n: 1 }),
    ],
    ['POST /user/shoppingcart/new {}', () => cart.create()],
    [
      'PUT /user/initsession?events=true&ticketedCoupoons=8 {}',
      () => profile.initSession(true, _, _, _, _, _, _, 8),
    ],
    ['GET /user/initialdata?ticketedCoupons=9', () => profile.getInitialData(_, _, _, _, _, _, _, _, 9)],
    ['GET /user/pois?search=a&start=1&page=2&count=3', () => pois.getPois('a', 1, 2, 3)],
    ['POST /user/signout?removeAccount=true', () => profile.signOut(true)],
    ['GET /user/signout?removeAccount=true', () => profile.signOutDeprecated(true)],
    ['GET /user/orders/42/sendReceipt?email=a%2Bb%40c.fi', () => orders.sendReceipt(42, 'a+b@c.fi')],
    ['GET /user/orders/42/sendReceipt', () => orders.sendReceipt(42)],
    ['GET /user/pois?search=&start=false&page=0&count=', () => pois.getPois(null, false, 0, '')],
    ['GET /user/orders/0', () => orders.getOrder(0)],
    ['PUT /user/background//triggered', () => profile.update('')],
    ['GET /user/orders//cancel', () => orders.cancelOrder('..')],
    ['GET /user/orders//cancel', () => orders.cancelOrder('.')],
    ['GET /user/orders//cancel', () => orders.cancelOrder('.\uD800.')],
    ['POST /user/signin null', () => profile.signIn(null)],
    ['POST /user/signin "text"', () => profile.signIn('text')],
    ['POST /user/signin text', () => profile.signIn('text', { headers: { 'Content-Type': 'text/plain' } })],
    // Options count only in their own place.
    ['POST /user/signin {"method":"PUT"}', () => profile.signIn({ method: 'PUT' })],
    [
      'PUT /user/pois?search=b&count=3&7=x',
      () => pois.getPois('a', _, _, 3, { method: 'PUT', query: { 7: 'x', search: 'b' } }),
    ],
  ])('reads %s', async (line, build) => {
    const { url, options } = await build();
    expect([options.method, url, options.data].filter(part => part !== undefined).join(' ')).toBe(line);
  });

  it("lays the configuration over the operation, and the call's options over both", async () => {
    const headers = Object.freeze({ A: 'base', B: 'base', 'Content-Type': 'base' });
    const baseOptions = { method: 'PUT', cache: 'reload', mode: 'cors', headers, query: { q: 1 } } as const;
    const { validate } = client.EnduserShoppingCartApiRequests({ baseOptions });
    const { url, options } = await validate({}, { cache: 'no-store', headers: { B: 'call' } });
    expect(url).toBe('/user/shoppingcart/validate');
    expect(options).toMatchObject({ method: 'PUT', cache: 'no-store', mode: 'cors' });
    expect(Object.entries(options.headers!).join(' ')).toBe('Content-Type,base A,base B,call');
    expect((await orders.orderCheck()).options).toEqual({ method: 'PUT', headers: {} });
  });

  it('is rejected without a path argument, not thrown', async () => {
    // @ts-expect-error: the second one is missing
    const asked = new client.EnduserProductsApi({}, 'b', echo).getProduct1('event');
    await expect(asked).rejects.toBeInstanceOf(RequiredError);
    await expect(asked).rejects.toMatchObject({
      name: 'RequiredError',
      field: 'id',
      message: 'Required parameter id was null or undefined when calling getProduct1.',
    });
  });

  it('goes to the base path that its layer knows', async () => {
    const { EnduserNewsApi: Api, EnduserNewsApiFactory: Factory, EnduserNewsApiFp: Fp } = client;
    const configured = { basePath: 'configured/' };
    for (const [base, answer] of [
      ['configured/', new Api(configured, 'given', echo).getNewsItems()],
      ['given', new Api({ basePath: '' }, 'given', echo).getNewsItems()],
      [BASE_PATH, new Api({ basePath: '' }, _, echo).getNewsItems()],
      ['given', Factory(configured, 'given', echo).getNewsItems()],
      [BASE_PATH, Factory(configured, _, echo).getNewsItems()],
      [BASE_PATH, (await Fp(configured).getNewsItems())(echo)],
    ] as const)
      expect((await answer).data).toMatchObject({ url: `${base}/user/news` });
  });
});

it('names the members of the 19 enumerations by their values, without "_"', () => {
  expect(Object.keys(enums)).toHaveLength(19);
  for (const members of Object.values<Record<string, string>>(enums))
    expect(Object.keys(members)).toEqual(Object.values(members).map(value => value.replaceAll('_', '')));
});
