/*
 * Carries out the Stage steps on a Phone. Opening a page launches the phone, waits until its route
 * has a title other than LoadingPage, runs openPage inside the app and waits for the new title,
 * while presses and fills go straight to the phone. The phone is made at the first launch and
 * kept, so launch, start or open has to come before the steps that use it.
 */
import type { TestClient } from '../../demo/testClient';
import type { TestBuild } from '../../src/app/developers/testBuild';
import type { Stage } from '../everyPage/steps';
import { Phone, type PhoneKind } from './Phone';

/** A phone with a developers' build, for the steps that browser tests take too. It is switched on by the launch. */
export class PhoneStage implements Stage {
  phone!: Phone;

  constructor(
    private readonly kind: PhoneKind,
    private readonly world: TestClient,
    private readonly testBuild: TestBuild,
  ) {}

  control: Stage['control'] = (...call) => this.world.control(...call);

  async launch() {
    // The given build is spread last, so its own values win over these defaults.
    const testBuild = { brand: 'Zef', quickLaunch: true, banners: false, ...this.testBuild } as const;
    this.phone ??= new Phone(this.kind, '.cache/phones/developers', this.world.url, {
      testBuild,
      // The other phone's pages move.
      lessMotion: this.kind === 'android',
    });
  }

  async start() {
    await this.launch();
    // A phone with no state or no route yet counts as still loading, so the wait goes on instead
    // of ending early.
    await this.phone.until('first page', () => (this.title ?? 'LoadingPage') !== 'LoadingPage');
  }

  private get title() {
    return this.phone.state?.routerReducer.get('route')?.title;
  }

  open: Stage['open'] = async (...route) => {
    await this.start();
    // The route goes into the app as source text, so its parts must survive JSON: a function or an
    // undefined field would be lost.
    await this.run(`openPage(...${JSON.stringify(route)})`);
    await this.reach(route[0]);
  };

  reach: Stage['reach'] = title => this.phone.until(title, () => this.title === title);
  follow: Stage['follow'] = async link => this.phone.follow(link);
  press: Stage['press'] = (name, role) => this.phone.press(name, role);
  pressIn: Stage['pressIn'] = group => this.phone.pressIn(group);
  pressText: Stage['pressText'] = words => this.phone.pressText(words);
  fill: Stage['fill'] = (label, text) => this.phone.fill(label, text);
  see: Stage['see'] = words => this.phone.see(words);
  allowCamera: Stage['allowCamera'] = async () => {};
  run: Stage['run'] = async code => this.phone.run(code);

  store: Stage['store'] = {
    read: async select => select(this.phone.state!),
    dispatch: (...actions) => this.run(`${JSON.stringify(actions)}.forEach(appStore.dispatch)`),
  };
}
