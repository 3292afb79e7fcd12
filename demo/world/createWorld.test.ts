/** @jest-environment node */
import fs from 'node:fs';
import path from 'node:path';
import { createWorld } from './createWorld';
import { pageAt } from './pages';
import { DAY, HOUR, isoDate, MINUTE, onDay, openingHours } from './times';

/**
 * Months count from 0, so this is Friday 15 May 2026, 18.32 on the clock in Helsinki.
 */
const NOW = Date.UTC(2026, 4, 15, 15, 32);
/**
 * Built once for all the tests, so a test that changed it would change it for those after it.
 */
const world = createWorld({ now: NOW, seed: 1 });
const regular = world.accounts.find(account => account.profile.email === 'vakio@esimerkki.test')!;
/**
 * Leaves out performances and hidden events, which are in world.events too.
 */
const listed = world.events.filter(event => !world.unlisted.includes(event.id));
/**
 * A shop that sells on several pages comes up once for each of them, so this list can hold the
 * same object repeatedly.
 */
const shops = Object.values(world.productData).flatMap(data =>
  data.features.flatMap(({ categories }) => categories),
);
/**
 * Products sold on several pages collapse into one entry here.
 */
const products = new Map(
  Object.values(world.productData).flatMap(data => data.products.map(item => [item.id, item])),
);

const event = (id: string) => world.events.find(candidate => candidate.id === id)!;
const shop = (id: string) => shops.find(candidate => candidate.id === id)!;

/** Every text of the world, with the name of the field that holds it. JSON texts are looked into. */
function texts(value: unknown, field = ''): [field: string, text: string][] {
  // A text that starts with a brace must be valid JSON, or the parse throws and fails the test.
  if (typeof value === 'string') {
    return value.startsWith('{') ? texts(JSON.parse(value), field) : [[field, value]];
  }
  if (typeof value !== 'object' || value === null) return [];
  // Items of an array keep the array's field name, as their own keys are mere indexes: { tags:
  // ['a'] } gives ['tags', 'a']. The walk has no guard against cycles, so the world must not
  // contain any.
  return Object.entries(value).flatMap(([key, child]) => texts(child, Array.isArray(value) ? field : key));
}

describe('the demo world', () => {
  it('gives every record an id of its own that fits into a path', () => {
    // All kinds go into one list, so an id must be unique across kinds and not just within its
    // own. Shops pass through a Set because they repeat; the venue filters are left out because
    // they offer the same towns as the event filters.
    const kinds = [
      world.events,
      world.venues,
      [...world.events, ...world.venues].flatMap(({ features }) => features ?? []),
      [...new Set(shops)],
      [...products.values()],
      world.eventFilters.flatMap(filter => [filter, ...filter.options]),
      event('revontulet-korpit').deliveryTimeOptions!,
      world.accounts.map(({ profile }) => profile),
      regular.paymentMethods,
      regular.coupons,
      regular.tickets,
      regular.stampCards,
      [...regular.activeOrders, ...regular.orderHistory],
      world.accounts.flatMap(({ profile }) => profile.membership ?? []),
      world.membershipProducts,
      world.membershipCodes.map(({ membership }) => membership),
      world.news,
      world.messages,
      world.lineups['revontulet-korpit']!.players,
    ];
    const ids = kinds.flat().map(({ id }) => String(id));

    // Keeps the second and later copies, so a failure names the ids that clash.
    expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([]);
    // Only ASCII letters, digits, underscores and hyphens pass; an ä or a slash does not.
    expect(ids.filter(id => !/^[\w-]+$/.test(id))).toEqual([]);
  });

  it('refers only to what exists', () => {
    // Hidden events and performances count as well, since they have pages and products of their
    // own.
    const sources = new Set([...world.events, ...world.venues].map(({ id }) => id));
    const sourceIds = [
      ...Object.keys(world.productData),
      ...Object.keys(world.seatMaps),
      ...Object.keys(world.openingGoals),
      ...Object.keys(world.lineups),
      ...world.accounts.flatMap(({ starred }) => starred),
    ];
    expect(sourceIds.filter(id => !sources.has(id))).toEqual([]);

    for (const data of Object.values(world.productData)) {
      const sold = new Set(data.products.map(({ id }) => id));
      // Holds all the products that the shops name; the filter below narrows it to those without a
      // record.
      const missing = data.features.flatMap(({ categories }) => categories.flatMap(item => item.products));
      expect(missing.filter(id => !sold.has(id))).toEqual([]);
    }
    const [guess] = Object.values(regular.goalGuesses);
    expect(world.openingGoals['revontulet-hauet']!.players.map(({ id }) => id)).toContain(guess!.playerId);
  });

  it('has a file or a page behind every address of its own', () => {
    const html = world.messages.map(message => message.html ?? '').join('');
    // Takes texts that start with a slash and a word character, which skips markup and addresses
    // that start with two slashes.
    const pages = [...new Set(texts(world).map(([, text]) => text))].filter(text => /^\/\w/.test(text));
    // Adds the sources of images inside the messages and inside the pages themselves, which
    // texts() does not take apart.
    const pictures = pages.concat(
      [...(html + pages.map(page => pageAt(page, world)).join('')).matchAll(/src="([^"]+)"/g)].map(
        ([, src]) => src!,
      ),
    );

    // path.join appends the address to this folder despite its leading slash, where path.resolve
    // would start again from the root.
    const missing = [...new Set(pictures)].filter(address =>
      address.startsWith('/img/')
        ? !fs.existsSync(path.join(__dirname, address))
        : pageAt(address, world) === null,
    );
    expect(missing).toEqual([]);
    // Without this, a pageAt that answered every address would pass the check above.
    expect(pageAt('/ei-ole', world)).toBeNull();
  });

  it('names only those pictures of the app that the app carries', () => {
    const assets = path.join(__dirname, '../../assets/images');
    const named = texts(world).filter(([, text]) => text.startsWith('file://'));
    // A picture is missing only if neither folder has it, as .png or as .jpg.
    const missing = named.filter(([, text]) =>
      ['events', 'products'].every(folder => {
        const file = path.join(assets, folder, text.slice('file://'.length));
        return !fs.existsSync(`${file}.png`) && !fs.existsSync(`${file}.jpg`);
      }),
    );
    expect(missing).toEqual([]);
  });

  it('fills three pages of each list', () => {
    expect([listed.length, world.venues.length, regular.coupons.length]).toEqual([25, 23, 23]);
    // With ten to a page, index 20 is the first on the third page, so this starred venue is not
    // reached before it.
    expect(world.venues.findIndex(({ id }) => id === regular.starred[1])).toBeGreaterThanOrEqual(20);
    expect(world.messages).toHaveLength(12);
  });

  it('has the events that the app must cope with', () => {
    // Each count is exact, so another event of the same sort breaks the test. The performances are
    // the numbers nested under each one: the third of four has two of its own. The last count
    // leaves out performances, which are unlisted for belonging to a group.
    const found = {
      inTwoHours: event('revontulet-korpit').startTime > NOW + HOUR + 54 * MINUTE,
      ended: listed.filter(item => item.endTime && item.endTime < NOW).length,
      endsSoon: listed.filter(item => item.endTime === NOW + 3 * MINUTE).length,
      endless: listed.filter(item => !item.endTime && item.venue).length,
      farAway: listed.filter(item => item.startTime > NOW + 39 * DAY).length,
      unpublished: listed.filter(item => !item.published).length,
      highlighted: listed.filter(item => item.highlighted).length,
      bare: listed.filter(item => !item.venue && !item.imageUrl && !item.features?.length).length,
      performances: event('pikkukaupungin-revyy').groupedEvents!.map(item => item.groupedEvents!.length),
      foundByLinkOnly: world.unlisted.filter(id => !event(id).groupingEvent).length,
    };
    expect(found).toEqual({
      inTwoHours: true,
      ended: 1,
      endsSoon: 1,
      endless: 1,
      farAway: 1,
      unpublished: 1,
      highlighted: 1,
      bare: 1,
      performances: [0, 0, 2, 0],
      foundByLinkOnly: 1,
    });
  });

  it('offers every kind of feature at the match, and a filter choice without any event', () => {
    expect(new Set(event('revontulet-korpit').features!.map(({ type }) => type)).size).toBe(11);
    expect(
      world.productData['revontulet-korpit']!.features.map(({ categories }) => categories.length),
    ).toEqual([1, 3, 1, 2, 2, 0]);

    // An event must have all the given options, and one without filter options matches none.
    const matches = (...options: string[]) =>
      listed.filter(({ id }) => options.every(option => world.filterOptions[id]?.includes(option))).length;
    expect([matches('kuuralahti', 'urheilu') > 0, matches('ahosuvanto', 'urheilu')]).toEqual([true, 0]);
  });

  it('sells at the prices and limits that the journeys count with', () => {
    expect(
      ['makkara', 'hampurilainen', 'limonadi', 'grillilautanen', 'kausijuliste'].map(
        id => products.get(id)!.price,
      ),
    ).toEqual([4.75, 9.9, 3.3, 10, 19.99]);
    // The sums sit on the edge: 9.9 for a hampurilainen just reaches the second minimum and misses
    // the first by 0.1, while a grillilautanen at 10 meets the first exactly.
    expect([shop('katsomotarjoilu').minimumOrderSum, shop('tiski1').minimumOrderSum]).toEqual([10, 9.9]);

    // A stock count of 0 or none counts as not offered.
    const offered = shop('tiski2').products.filter(
      id => products.get(id)!.published && products.get(id)!.stockCount,
    );
    expect(offered).toHaveLength(40);
  });

  it('turns the hours on the door into periods in UTC, cut at the end of the week', () => {
    const { periods } = openingHours(NOW, 'su 22–04');
    // Sunday 22 to Monday 04 in summer time is 19.00 to 01.00 in UTC. Midnight ends the week, so
    // the six hours split into 300 and 60 minutes, the latter on Monday.
    expect(periods).toEqual([
      { weekdayName: 'sunday', hours: 19, minutes: 0, durationMinutes: 300, open: true },
      { weekdayName: 'monday', hours: 0, minutes: 0, durationMinutes: 60, open: true },
    ]);
  });

  it.each(['2026-03-29', '2026-10-25'])(
    'means the town’s clock before and after it changes on %s',
    changed => {
      const townClock = new Intl.DateTimeFormat('fi-FI', { timeZone: 'Europe/Helsinki', timeStyle: 'short' });
      const wrong = [];
      // onDay looks four days ahead, so starting four days early puts many pairs of now and target
      // on different sides of the change. The 123 hourly steps try each clock time.
      for (let now = Date.parse(changed) - 4 * DAY - 3 * HOUR; now < Date.parse(changed) + DAY; now += HOUR) {
        // Nothing from 3.00 up to 4.00 is tried: in March that hour is skipped and in October it
        // comes twice.
        for (const clock of ['0.15', '2.45', '4.00', '14.00', '23.59']) {
          const time = onDay(now, 4, clock);
          // Adds the days to a UTC midnight, where each day has 24 hours, so the expected date is
          // free of the clock change.
          const date = new Date(Date.parse(isoDate(now)) + 4 * DAY).toISOString().slice(0, 10);
          if (townClock.format(time) !== clock || isoDate(time) !== date) wrong.push([new Date(now), clock]);
        }
      }
      expect(wrong).toEqual([]);
    },
  );
});
