import type { IncomingHttpHeaders } from 'node:http';
import type { RedirectView } from '../../src/api/records';
import type { ClientPath } from '../wire/clientPath';
import { createWorld } from '../world/createWorld';
import type { World } from '../world/World';
import { asGuest, findAccount, type Guest } from './guests';
import type { Mail } from './mails';
import type { SentNotice, NoticeStream } from './notices';
import type { Transaction } from './transactions';

export type DemoOptions = {
  /** Signs the first-generation requests; the web build has the same. */
  secret: string;
  seed: number;
  /** The first device begins as the regular customer instead of a new guest. */
  signedIn: boolean;
  onMail?: (mail: Mail) => void;
  /** Open orders placed after `since` move on after so many seconds. */
  orderPace?: { seconds: number; since: number } | null;
};

/** The account that has a bit of everything. */
export const REGULAR_CUSTOMER = 'vakio@esimerkki.test';

/** Everything the demo server holds. It starts as the demo world and changes with each request. */
export type Demo = DemoOptions & {
  world: World;
  guests: Guest[];
  /** Who is behind a client token; null after a sign-out. */
  sessions: Map<string, Guest | null>;
  newestClient: string;
  /** A ready account for the next new device. */
  expected: Guest | null;
  transactions: Transaction[];
  notices: SentNotice[];
  mails: Mail[];

  /** Closes the platform until a request brings this key. */
  lockKey: string | null;
  unlockedClients: Set<string>;
  updateRequired: boolean;
  down: boolean;
  faults: Fault[];
  /** Lets the held answers go. */
  releases: (() => void)[];
  /** Requests whose connection was cut, and when. */
  dropped: Map<string, number>;
  /** What each device was last told of a venue, for 304. */
  lastAnswers: Map<string, string>;
  orderReply: { redirectView?: RedirectView; title?: string; description?: string; bare?: boolean } | null;

  requests: LoggedRequest[];
  violations: Violation[];
  lastId: number;
  streams: Set<NoticeStream>;
};

/** What tests do to the next matching requests. */
export type Fault = {
  method?: string;
  path?: string;
  times?: number;
  delayMs?: number;
  /** The answer is there, and leaves only after `POST /release`. */
  held?: boolean;
  status?: number;
  title?: string;
  description?: string;
  /** Answered instead, as JSON. */
  body?: unknown;
  /** Answered instead, as it is. */
  raw?: string;
  /** The connection ends without an answer; "after": what was asked is done all the same. */
  drop?: 'before' | 'after';
};

export type LoggedRequest = {
  number: number;
  time: number;
  clientPath: ClientPath;
  client: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  body?: unknown;
  /** Absent when the connection was cut. */
  status?: number;
  fault?: Fault | 'down';
};

/** `request` is the number of the request in the log. */
export type Violation = { request: number; method: string; path: string; text: string };

export function createDemo(options: DemoOptions): Demo {
  const world = createWorld({ now: Date.now(), seed: options.seed });
  const guests = world.accounts.map(asGuest);
  return {
    orderPace: null,
    ...options,
    world,
    guests,
    sessions: new Map(),
    newestClient: '',
    expected: options.signedIn ? findAccount(guests, REGULAR_CUSTOMER) : null,
    transactions: [],
    notices: [],
    mails: [],
    lockKey: null,
    unlockedClients: new Set(),
    updateRequired: false,
    down: false,
    faults: [],
    releases: [],
    dropped: new Map(),
    lastAnswers: new Map(),
    orderReply: null,
    requests: [],
    violations: [],
    lastId: 1000,
    streams: new Set(),
  };
}

/** Begins the evening anew; who listens for notices goes on listening. */
export function resetDemo(demo: Demo, seed = demo.seed) {
  const { secret, signedIn, onMail, streams } = demo;
  Object.assign(demo, createDemo({ secret, signedIn, seed, onMail }), { streams });
}

/** An id that no other record has. */
export const newId = (demo: Demo, kind: string) => `${kind}-${++demo.lastId}`;
