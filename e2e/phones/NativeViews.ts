import { setTimeout as sleep } from 'node:timers/promises';
import { DOUBLE_TAP } from '../../src/platform/secondTap/contract';
import { NATIVE_OBJECT, nativeModule } from './nativeModule';
import { refusedProps } from './refusedProps';

export const WINDOW = { width: 360, height: 740 };
const PAGE = { width: 360, height: 600 };

type Props = Record<string, unknown>;

export type NativeView = {
  tag: number;
  type: string;
  /** As they reach the phone: styles lie among the others, and functions are only `true`. */
  props: Props;
  /** React's own record of it. */
  handle: {
    stateNode: { canonical?: { currentProps: Props; viewConfig: { validAttributes: Props } } };
  };
  children: NativeView[];
};

type Listener = (handle: NativeView['handle'], event: string, payload: Props) => void;

/** A window with choices takes no press until they can have been read. */
const READING = 650;

/** The native half of the renderer: it holds the views that a phone would draw, and says what is done to them. */
export class NativeViews {
  constructor(private readonly fail: (fault: string) => void) {}

  roots: NativeView[] = [];
  private listener: Listener = () => {};
  /** When each was. */
  private readonly laidOut = new Map<number, number>();

  readonly manager = nativeModule({
    createNode: (
      tag: number,
      type: string,
      _root: number,
      props: Props | null,
      handle: NativeView['handle'],
    ) => ({
      tag,
      type,
      props: props ?? {},
      handle,
      children: [],
      ...NATIVE_OBJECT,
    }),
    cloneNodeWithNewChildren: (view: NativeView) => ({ ...view, children: [] }),
    cloneNodeWithNewProps: (view: NativeView, props: Props) => ({
      ...view,
      props: { ...view.props, ...props },
    }),
    cloneNodeWithNewChildrenAndProps: (view: NativeView, props: Props) => ({
      ...view,
      props: { ...view.props, ...props },
      children: [],
    }),
    appendChild: (view: NativeView, child: NativeView) => {
      view.children.push(child);
      // A phone ends the app.
      if (child.type === 'RCTRawText' && !/^RCT(Virtual)?Text$/.test(view.type))
        this.fail(`A bare text in ${view.type}: ${child.props.text}`);
    },
    createChildSet: () => [],
    appendChildToSet: (set: NativeView[], child: NativeView) => void set.push(child),
    completeRoot: (_root: number, views: NativeView[]) => void (this.roots = views),
    dispatchCommand: (view: NativeView, command: string, [x, y]: number[]) =>
      void (command === 'scrollTo' && queueMicrotask(() => this.scroll(view, { x, y }))),
    registerEventHandler: (listener: Listener) => void (this.listener = listener),
    unstable_DefaultEventPriority: 1,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 3,
    unstable_IdleEventPriority: 4,
    unstable_getCurrentEventPriority: () => 1,
  });

  tell(view: NativeView, event: string, payload: Props) {
    this.listener(view.handle, event, payload);
  }

  private scroll(view: NativeView, contentOffset: Props) {
    const layoutMeasurement = PAGE;
    const contentSize = { width: 10 * PAGE.width, height: 10 * PAGE.height };
    for (const event of ['topScroll', 'topMomentumScrollEnd'])
      this.tell(view, event, { contentOffset, layoutMeasurement, contentSize, zoomScale: 1 });
  }

  /** Gives each new view that asks for its size that of a whole page. */
  layOut() {
    for (const view of inside(this.roots)) {
      if (this.laidOut.has(view.tag)) continue;
      this.laidOut.set(view.tag, Date.now());
      const frame = { x: 0, y: 0, ...WINDOW };
      if (view.type === 'RNCSafeAreaProvider') {
        this.tell(view, 'topInsetsChange', { insets: { top: 24, bottom: 48, left: 0, right: 0 }, frame });
      } else if (view.props.onLayout) {
        this.tell(view, 'topLayout', { layout: { x: 0, y: 0, ...PAGE } });
      }
    }
  }

  /** Waits until nothing new has been drawn for a moment. */
  async settle() {
    // Some pages never stop moving.
    for (let round = 0, before; round < 10 && before !== this.roots; round++) {
      before = this.roots;
      this.layOut();
      await sleep(150);
    }
  }

  /** Where a finger or a screen reader gets: the window on top, or else the page. */
  inFront(): NativeView[] {
    const reached = inside(this.roots, isReachable);
    const modal = reached.findLast(isWindow);
    return modal ? inside([modal], isReachable) : reached;
  }

  /** The last view in front that `test` takes, and all in it. */
  inside(test: (view: NativeView) => boolean) {
    const view = this.inFront().findLast(test);
    return view ? inside([view], isReachable) : [];
  }

  /** What the phone would not take of all that is drawn. */
  refused() {
    return [...new Set(inside(this.roots).flatMap(refusedProps))];
  }

  /** What has still to slide in. */
  aside() {
    return this.inFront()
      .filter(isAside)
      .map(view => `${view.type} stands beside its place: ${nameOf(view)}`);
  }

  texts() {
    return this.inFront()
      .filter(({ type }) => type === 'RCTText')
      .map(nameOf)
      .filter(Boolean);
  }

  /** By a finger, through the renderer's own way from touches to presses. A window is left time to come in and be read. */
  async touch(view: NativeView) {
    // A phone has laid out and scrolled a page before a finger can come. A list that moves under one takes its press.
    await this.settle();
    const front = this.inFront()[0]!;
    // A page takes no second tap either.
    await sleep(isWindow(front) ? this.laidOut.get(front.tag)! + READING - Date.now() : DOUBLE_TAP);
    await this.tap(view);
  }

  /** At once, whatever has just come. */
  async tap(view: NativeView) {
    const place = { pageX: 1, pageY: 1, locationX: 1, locationY: 1 };
    const touch = { ...place, identifier: 0, target: view.tag, timestamp: Date.now() };
    this.tell(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    await sleep(50);
    this.tell(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }
}

const inside = (views: NativeView[], keep = (_: NativeView) => true): NativeView[] =>
  views.filter(keep).flatMap(view => [view, ...inside(view.children, keep)]);

const isWindow = ({ type, props }: NativeView) => type.includes('ModalHostView') && props.visible !== false;

const isReachable = ({ props }: NativeView) =>
  props.display !== 'none' &&
  !props.accessibilityElementsHidden &&
  props.importantForAccessibility !== 'no-hide-descendants';

const wordsOf = ({ type, props, children }: NativeView): string =>
  type === 'RCTRawText'
    ? String(props.text)
    : String(props.accessibilityLabel ?? children.map(wordsOf).join(type === 'RCTText' ? '' : ' '));

const isAside = ({ props }: NativeView) =>
  [(props.transform as Props[]) ?? []].flat().some(step => step.translateX || step.translateY);

const ICON = /[\ue000-\uf8ff]|[\udb80-\udbff]./g;

/** What a screen reader would say. */
export const nameOf = (view: NativeView) => wordsOf(view).replace(ICON, '').replace(/\s+/g, ' ').trim();
