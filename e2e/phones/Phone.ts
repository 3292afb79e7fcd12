import { readdirSync, readFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import vm from 'node:vm';
import type { DeveloperGlobals } from '../../src/app/developers/developerTools';
import type { TestBuild } from '../../src/app/developers/testBuild';
import type { Callback } from './nativeModule';
import type { Dialog } from './nativeModules';
import { nameOf, NativeViews } from './NativeViews';
import { phoneGlobals } from './phoneGlobals';
import { serviceModules } from './services';

export type PhoneKind = 'android' | 'ios';
type Name = string | RegExp;
type Role = 'button' | 'link' | 'tab';

type AppGlobals = {
  RN$AppRegistry: { runApplication(name: string, parameters: object): void; startHeadlessTask: Callback };
  __rctDeviceEventEmitter: { emit: Callback };
};

/** What Node.js has and a phone's engine lacks. */
const LACKING = `
  delete globalThis.console; delete globalThis.WebAssembly; delete globalThis.FinalizationRegistry;
  for (const name of ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'Locale', 'Segmenter', 'DisplayNames'])
    delete Intl[name];`;

const PATIENCE = 20_000;

const matches = (text: string, name: Name) =>
  typeof name === 'string' ? text.toLowerCase().includes(name.toLowerCase()) : name.test(text);

const bundles = new Map<string, vm.Script>();

/** Reads a bundle once for all phones that run it. */
function bundleOf(build: string, kind: PhoneKind) {
  const folder = `${build}/_expo/static/js/${kind}`;
  const file = `${folder}/${readdirSync(folder).find(name => name.endsWith('.js'))}`;
  if (!bundles.has(file)) {
    // It names the bundler as its source, which would fill every line of a trace.
    const code = readFileSync(file, 'utf8').replace(/^\/\/# source.*$/gm, '');
    bundles.set(file, new vm.Script(code, { filename: `${kind}.js` }));
  }
  return bundles.get(file)!;
}

/** A phone that runs the app's bundle with its own renderer, over stand-ins of all that is native. */
export class Phone {
  /** Exceptions, and what the app wrote to its console as a warning or an error. */
  readonly faults: string[] = [];
  /** What the services were told. */
  readonly calls: string[] = [];
  private readonly dialogs: Dialog[] = [];
  private readonly views = new NativeViews(fault => void this.faults.push(fault));
  private isOff = false;
  private readonly timers: NodeJS.Timeout[] = [];
  private readonly realm: vm.Context;

  constructor(
    readonly kind: PhoneKind,
    build: string,
    serverUrl: string,
    {
      services = false,
      lessMotion = false,
      testBuild,
    }: { services?: boolean; lessMotion?: boolean; testBuild?: TestBuild } = {},
  ) {
    const outside = {
      serverUrl,
      lessMotion,
      show: (dialog: Dialog) => void this.dialogs.push(dialog),
      fail: (fault: string) => void this.faults.push(fault),
    };
    const startTimer =
      (start: typeof setTimeout) =>
      (run: Callback, ...rest: [number, ...unknown[]]) => {
        const timer = start(run, ...rest);
        // A late answer can still start one.
        if (this.isOff) clearTimeout(timer);
        else this.timers.push(timer);
        return timer;
      };
    const later = startTimer(setTimeout);
    this.realm = vm.createContext({
      ...phoneGlobals(outside, this.views, services ? serviceModules(this.calls, this.emit) : null),
      setTimeout: later,
      setInterval: startTimer(setInterval as typeof setTimeout),
      clearTimeout,
      clearInterval,
      requestAnimationFrame: (draw: Callback) => later(() => draw(performance.now()), 16),
      cancelAnimationFrame: clearTimeout,
    });
    this.run(`${LACKING} globalThis.testBuild = ${JSON.stringify(testBuild)};`);
    bundleOf(build, kind).runInContext(this.realm);
    // Another brand than the build's own comes a moment later.
    later(
      () => this.app.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true }),
      0,
    );
  }

  private get app() {
    return this.realm as unknown as AppGlobals;
  }

  /** Of a build for developers, once it has chosen its brand. */
  get state() {
    return (this.realm as Partial<DeveloperGlobals>).appStore?.getState();
  }

  /** Runs code where the app runs. */
  run(code: string): unknown {
    return vm.runInContext(code, this.realm);
  }

  private readonly emit = (event: string, payload?: object) =>
    this.app.__rctDeviceEventEmitter.emit(event, payload);

  /** Gives all that went wrong, once the page has come to rest. */
  async settle() {
    await this.views.settle();
    // Rows slide in one after the other.
    for (let round = 0; round < 20 && this.views.aside().length; round++) await sleep(150);
    return [...this.faults, ...this.views.refused(), ...this.views.aside()];
  }

  follow(link: string) {
    this.emit('url', { url: `feldraven://${link}` });
  }

  putAway() {
    this.emit('appStateDidChange', { app_state: 'background' });
  }

  /** A push for an app that isn't in front. */
  receive(push: object) {
    if (this.kind === 'ios') this.emit('rnfb_messaging_message_received_background', push);
    else this.app.RN$AppRegistry.startHeadlessTask(1, 'ReactNativeFirebaseMessagingHeadlessTask', push);
  }

  switchOff() {
    this.isOff = true;
    this.timers.forEach(clearTimeout);
  }

  /** Waits until `look` finds something. */
  async until<Found>(what: Name, look: () => Found | Promise<Found>) {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await sleep(50)) {
      this.views.layOut();
      const found = await look();
      if (found) return found;
    }
    const texts = this.views.texts().join(' | ');
    throw new Error([`There is no ${what}, but ${texts}`, ...this.faults].join('\n'));
  }

  see(words: Name) {
    return this.until(words, () => this.views.inFront().some(view => matches(nameOf(view), words)));
  }

  private find(name: Name, role: Role) {
    return this.views.inFront().findLast(view => view.props.role === role && matches(nameOf(view), name));
  }

  /** Of several buttons, the last: windows are drawn after their page. */
  async press(name: Name, role: Role = 'button') {
    const press = await this.until(name, () => {
      const answer = [...(this.dialogs[0]?.buttons ?? [])].find(([text]) => matches(text, name));
      if (answer) return async () => (this.dialogs.shift(), answer[1]());
      const view = this.find(name, role);
      return view && (() => this.views.touch(view));
    });
    await press();
  }

  /** Taps twice at one place, where the button `next` comes to lie. The app's clock stands still in between. */
  async pressTwice(name: Name, next: Name) {
    await this.press(name);
    this.run('clock = Date.now; Date.now = (now => () => now)(clock())');
    const view = await this.until(next, () => this.find(next, 'button'));
    await this.views.tap(view);
    this.run('Date.now = clock');
    await this.views.settle();
  }

  /** Presses the only button in the group with this name, such as a product's. */
  async pressIn(name: string) {
    const button = await this.until(name, () =>
      this.views
        .inside(({ props }) => props.role === 'group' && props.accessibilityLabel === name)
        .find(({ props }) => props.role === 'button'),
    );
    await this.views.touch(button);
  }

  /** The first button with these words, whatever a screen reader makes of it. */
  async pressText(words: Name) {
    const button = await this.until(words, () =>
      this.views.inFront().find(view => view.props.onClick && matches(nameOf(view), words)),
    );
    await this.views.touch(button);
  }

  async fill(label: Name, text: string) {
    const field = await this.until(label, () =>
      this.views.inFront().findLast(view => view.type.includes('TextInput') && matches(nameOf(view), label)),
    );
    this.views.tell(field, 'topChange', { text, eventCount: 1 });
  }
}
