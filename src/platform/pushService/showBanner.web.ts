import { appFacts } from '../appFacts';
import { systemLook } from '../systemLook';
import type { BannerReactions, LocalNotification } from './contract';

const seenFor = 6000;
/** A finger that lands sooner than this was on its way to the page. */
const arrivesIn = 500;
let removeShown: (() => void) | undefined;

type Css = Partial<CSSStyleDeclaration>;

/**
 * A banner at the top; a new one takes the place of the last. It lies over the app bar's title, between its buttons,
 * and lets taps through while it arrives: it takes none that is meant for the page.
 */
export function showBanner({ title, message }: LocalNotification, { onTap, onGone }: BannerReactions) {
  removeShown?.();
  const banner = make('div', bannerStyle);
  const open = make('button', openStyle);
  const close = make('button', closeStyle, '×');
  const remove = () => {
    banner.remove();
    clearTimeout(timer);
  };
  const leave = () => {
    remove();
    onGone();
  };
  const timer = setTimeout(leave, seenFor);
  removeShown = remove;

  open.append(
    make('div', { ...lineStyle, fontSize: `${systemLook.textSize}px`, fontWeight: '600' }, title),
    make('div', { ...lineStyle, color: systemLook.quietText }, message),
  );
  open.onclick = () => {
    leave();
    onTap();
  };
  close.ariaLabel = appFacts.text('dismissNotification');
  close.onclick = leave;

  banner.popover = 'manual';
  banner.setAttribute('role', 'status');
  banner.append(open, close);
  document.body.append(banner);
  banner.showPopover?.();
  const keyframes = [{ transform: 'translateY(-120%)' }, { transform: 'none', offset: 0.4 }];
  banner.animate(keyframes, arrivesIn).onfinish = () => (banner.style.pointerEvents = 'auto');
}

export const hideBanner = () => removeShown?.();

function make(tag: 'div' | 'button', style: Css, text = '') {
  const element = document.createElement(tag);
  element.textContent = text;
  Object.assign(element.style, style);
  return element;
}

const bannerStyle: Css = {
  position: 'fixed',
  inset: '4px 56px auto',
  display: 'flex',
  width: 'auto',
  height: '48px',
  margin: '0',
  padding: '0',
  border: '0',
  borderRadius: `${systemLook.radius}px`,
  overflow: 'hidden',
  background: systemLook.surface,
  boxShadow: systemLook.shadow,
  color: systemLook.text,
  font: `${systemLook.smallTextSize}px system-ui, sans-serif`,
  pointerEvents: 'none',
  zIndex: '10000',
};
const buttonStyle: Css = {
  border: '0',
  background: 'none',
  color: 'inherit',
  font: 'inherit',
  cursor: 'pointer',
};
const openStyle: Css = {
  ...buttonStyle,
  flex: '1',
  minWidth: '0',
  padding: '0 0 0 16px',
  textAlign: 'start',
};
const closeStyle: Css = { ...buttonStyle, width: '44px', fontSize: '22px', color: systemLook.quietText };
const lineStyle: Css = { overflow: 'hidden', whiteSpace: 'nowrap', textOverflow: 'ellipsis' };
