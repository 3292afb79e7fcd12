import type { RouteTitle } from '../../src/core/navigation/_navPages';
import type { OpenerArguments } from '../../src/core/navigation/routeTo';
import type { AppAction } from '../../src/core/state/Actions';
import type { RootState } from '../../src/core/state/RootState';
import type { Control } from '../support';

type Name = string | RegExp;
type Role = 'button' | 'link' | 'tab';

/** The app in a browser (`browserStage.ts`) or on a phone (`phones/phoneStage.ts`), with a demo server of its own. */
export type Stage = {
  control: Control;
  launch(): Promise<unknown>;
  /** Launches the app, and waits for its first page. */
  start(): Promise<unknown>;
  /** Opens a page over the one in front; starts the app if need be. */
  open<Title extends RouteTitle>(title: Title, ...params: OpenerArguments<Title>): Promise<unknown>;
  reach(title: RouteTitle): Promise<unknown>;
  follow(link: string): Promise<unknown>;
  /** Of several with this name, the last: windows are drawn after their page. */
  press(name: Name, role: Role): Promise<unknown>;
  /** The only button in the group with this name, such as a product's. */
  pressIn(group: string): Promise<unknown>;
  /** The first of these words, where they have no role. */
  pressText(words: Name): Promise<unknown>;
  fill(label: string, text: string): Promise<unknown>;
  /** Waits for words, or for what a screen reader calls so. */
  see(words: Name): Promise<unknown>;
  allowCamera(): Promise<unknown>;
  /** Runs code where the app runs, beside what `DeveloperGlobals` names. */
  run(code: string): Promise<unknown>;
  store: {
    read<Value>(select: (state: RootState) => Value): Promise<Value>;
    dispatch(...actions: AppAction[]): Promise<unknown>;
  };
};
export type Step = (stage: Stage) => Promise<unknown>;

export const MATCH = 'revontulet-korpit';
export const NO_GREETING = { popupMarketingTitle: null, popupMarketingText: null };

export const inTurn =
  (...steps: Step[]): Step =>
  async stage => {
    for (const step of steps) await step(stage);
  };

export const launch: Step = stage => stage.launch();
export const started: Step = stage => stage.start();

export const open =
  <Title extends RouteTitle>(title: Title, ...params: OpenerArguments<Title>): Step =>
  stage =>
    stage.open(title, ...params);

export const reach =
  (title: RouteTitle): Step =>
  stage =>
    stage.reach(title);

export const follow =
  (link: string): Step =>
  stage =>
    stage.follow(link);

export const press =
  (name: Name, role: Role = 'button'): Step =>
  stage =>
    stage.press(name, role);

export const see =
  (words: Name): Step =>
  stage =>
    stage.see(words);

export const tellServer =
  (...call: Parameters<Control>): Step =>
  stage =>
    stage.control(...call);

/** For what no page shows. */
export async function until(check: () => Promise<boolean>) {
  for (const end = Date.now() + 15_000; !(await check()); await new Promise(done => setTimeout(done, 50)))
    if (Date.now() > end) throw new Error(`Waited in vain for ${check}`);
}

const productsAreThere: Step = ({ store }) =>
  until(() => store.read(state => state.featureReducer.get('products').some(p => p.id === 'makkara')));

export const atMatch = inTurn(follow(`event/${MATCH}`), reach('MainPage'), productsAreThere);

export const inShop = (name: string) =>
  inTurn(atMatch, press('Nouda tiskiltä'), press(new RegExp(`^${name}`)), reach('ProductsContainer'));

const fillCart: Step = async ({ store }) => {
  const shops = await store.read(state => [...state.featureReducer.get('featureToProducts').values()].flat());
  const products = await store.read(state => state.featureReducer.get('products').toArray());
  const shop = shops.find(({ id }) => id === 'tiski2');
  for (const productId of ['grillilautanen', 'grillilautanen', 'kahvi']) {
    const product = products.find(({ id }) => id === productId)!;
    await store.dispatch({ type: 'ADD_TO_CART', product, shop, analytics: false });
  }
};

export const atCart = inTurn(atMatch, fillCart, open('CartPage'));

/** A record of the demo world, as the server has it. */
export const withRecord =
  <Found>(path: string, step: (record: Found) => Step): Step =>
  async stage =>
    step(await stage.control<Found>('GET', path))(stage);
