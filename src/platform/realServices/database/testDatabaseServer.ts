import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocket, WebSocketServer } from 'ws';

/** The server knows no lists: the client sends them as records, and guesses them back. */
type Tree = string | number | boolean | null | { [name: string]: Tree };
type Request = { r: number; a: string; b: { p?: string; d?: Tree; h?: string } };

const namesOf = (path: string) => path.split('/').filter(Boolean);
const childrenOf = (tree: Tree) => new Map(typeof tree === 'object' && tree ? Object.entries(tree) : []);

function withValue(tree: Tree, [name, ...names]: string[], value: Tree): Tree {
  if (name === undefined) return value;
  const children = childrenOf(tree);
  const child = withValue(children.get(name) ?? null, names, value);
  if (child === null) children.delete(name);
  else children.set(name, child);
  return children.size > 0 ? Object.fromEntries(children) : null;
}

/** Each message takes up to `LAG` milliseconds, and none overtakes another: that brings out races. */
function slowLine() {
  const lag = Number(process.env.LAG ?? 0);
  let last = Promise.resolve();
  return (deliver: () => void) => {
    last = last.then(() => new Promise(resolve => setTimeout(resolve, Math.random() * lag))).then(deliver);
  };
}

/** When the connection of a write breaks. */
type CutMoment = 'before it arrives' | 'before its answer';

/** By which the client says what it means to replace: of each name and value, numbers first. */
function hashOf(tree: Tree): string {
  if (tree === null) return '';
  const hash = (text: string) => createHash('sha1').update(text).digest('base64');
  if (typeof tree === 'number') {
    const bytes = Buffer.alloc(8);
    bytes.writeDoubleBE(tree);
    return hash(`number:${bytes.toString('hex')}`);
  }
  if (typeof tree !== 'object') return hash(`${typeof tree}:${tree}`);
  const isNumber = (name: string) => /^\d+$/.test(name);
  const names = Object.keys(tree);
  const sorted = [...names.filter(isNumber), ...names.filter(name => !isNumber(name)).sort()];
  return hash(sorted.map(name => `:${name}:${hashOf(tree[name]!)}`).join(''));
}

/**
 * For tests: as much of the database's protocol as writing, reading and listening need. It also gives the client the
 * `WebSocket` that Node lacks, so start it before the client loads.
 */
export async function startTestDatabase() {
  Object.assign(globalThis, { WebSocket });
  const listens = new Map<WebSocket, Set<string>>();
  const answers = new WeakMap<WebSocket, ReturnType<typeof slowLine>>();
  let root: Tree = null;
  let away = false;
  let cut: { moment: CutMoment; done: () => void } | undefined;

  const valueAt = (path: string) =>
    namesOf(path).reduce<Tree>((tree, name) => childrenOf(tree).get(name) ?? null, root);
  const send = (socket: WebSocket, d: object) => {
    const text = JSON.stringify({ t: 'd', d });
    answers.get(socket)?.(() => socket.send(text));
  };
  const tell = (socket: WebSocket, p: string) => send(socket, { a: 'd', b: { p, d: valueAt(p) } });

  function answer(socket: WebSocket, { r, a: action, b: { p: path = '', d: value = null, h } }: Request) {
    const isKnown = h === undefined || h === hashOf(valueAt(path));
    if (action === 'n') listens.get(socket)?.delete(path);
    if (action === 'q') {
      listens.get(socket)?.add(path);
      if (!isKnown) tell(socket, path);
    }
    if (action === 'p') {
      if (!isKnown) return send(socket, { r, b: { s: 'datastale', d: '' } });
      const broken = cut;
      cut = undefined;
      if (broken) {
        away = true;
        listens.delete(socket);
        socket.terminate();
        broken.done();
      }
      if (broken?.moment === 'before it arrives') return;
      root = withValue(root, namesOf(path), value);
      listens.forEach((paths, other) => paths.forEach(listened => tell(other, listened)));
    }
    send(socket, { r, b: { s: 'ok', d: action === 'g' ? valueAt(path) : {} } });
  }

  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const host = `127.0.0.1:${(server.address() as AddressInfo).port}`;

  new WebSocketServer({ server, verifyClient: () => !away }).on('connection', socket => {
    listens.set(socket, new Set());
    answers.set(socket, slowLine());
    const questions = slowLine();
    socket.on('close', () => listens.delete(socket));
    socket.send(
      JSON.stringify({ t: 'c', d: { t: 'h', d: { ts: Date.now(), v: '5', h: host, s: 'session' } } }),
    );

    // A long request comes in pieces, after their number. A lone "0" only keeps the line open.
    let pieces: string[] = [];
    let expected = 1;
    socket.on('message', data => {
      const text = String(data);
      if (expected === 1 && /^\d+$/.test(text)) return void (expected = Number(text) || 1);
      if (pieces.push(text) < expected) return;
      const { t: kind, d: request } = JSON.parse(pieces.join(''));
      [pieces, expected] = [[], 1];
      if (kind === 'd') questions(() => answer(socket, request));
    });
  });

  function goAway() {
    away = true;
    listens.forEach((_, socket) => socket.terminate());
  }

  return {
    databaseURL: `http://${host}?ns=test`,
    valueAt,
    goAway,
    comeBack: () => void (away = false),
    /** Breaks the next write's connection. Its device gets no other before the database comes back; the others keep theirs. */
    cutNextWrite: (moment: CutMoment) => new Promise<void>(done => (cut = { moment, done })),
    async close() {
      goAway();
      await once(server.close(), 'close');
    },
  };
}
