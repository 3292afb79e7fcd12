import { systemLook } from '../systemLook';
import type { LocalNotification } from './contract';

const seenFor = 6000;
let shown: HTMLElement | undefined;

/** A banner at the top, as a phone shows it; a new one takes the place of the last. */
export function showBanner({ title, message }: LocalNotification, onTap: () => void) {
  shown?.remove();
  const banner = document.createElement('button');
  banner.popover = 'manual';
  banner.setAttribute('role', 'status');
  Object.assign(banner.style, bannerStyle);
  banner.append(line(title, { fontWeight: '600' }), line(message, { color: systemLook.quietText }));
  banner.onclick = () => {
    banner.remove();
    onTap();
  };
  document.body.append(banner);
  banner.showPopover?.();
  banner.animate([{ transform: 'translateY(-120%)' }, { transform: 'none' }], {
    duration: 200,
    easing: 'ease-out',
  });
  setTimeout(() => banner.remove(), seenFor);
  shown = banner;
}

function line(text: string, style: Partial<CSSStyleDeclaration>) {
  const element = document.createElement('div');
  element.textContent = text;
  Object.assign(element.style, style);
  return element;
}

const bannerStyle: Partial<CSSStyleDeclaration> = {
  position: 'fixed',
  inset: '12px 12px auto',
  width: 'auto',
  margin: '0',
  padding: '12px 16px',
  border: '0',
  borderRadius: `${systemLook.radius}px`,
  background: systemLook.surface,
  boxShadow: systemLook.shadow,
  color: systemLook.text,
  font: `${systemLook.textSize}px system-ui, sans-serif`,
  textAlign: 'start',
  cursor: 'pointer',
  zIndex: '10000',
};
