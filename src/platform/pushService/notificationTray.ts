import { appState } from '../appState/appState';
import type { LocalNotification } from './contract';
import { hideBanner, showBanner } from './showBanner';

const up = new Map<string, { notification: LocalNotification; onTap: () => void }>();
/** The ids whose banners the guest has not been there to see. */
const unseen = new Set<string>();
let watching = false;

function raiseNext() {
  const id = unseen.values().next().value;
  if (id !== undefined) raise(id);
}

function raise(id: string) {
  if (appState.get() !== 'active') return void unseen.add(id);
  unseen.delete(id);
  const shown = up.get(id);
  if (shown) showBanner(shown.notification, { onTap: () => notificationTray.tap(id), onGone: raiseNext });
}

/** The stand-in's notifications that are up, as a phone's tray holds them. */
export const notificationTray = {
  /** Browser tests that are about something else go without. */
  banners: true,
  list: () => [...up.values()].map(({ notification }) => notification),

  add(notification: LocalNotification, onTap: () => void) {
    if (!watching) appState.onChange(raiseNext);
    watching = true;
    up.set(notification.id, { notification, onTap });
    if (notification.playSound !== false && notificationTray.banners) raise(notification.id);
  },

  tap(id: string) {
    const shown = up.get(id);
    unseen.delete(id);
    if (shown?.notification.autoCancel !== false) up.delete(id);
    shown?.onTap();
  },

  clear() {
    up.clear();
    unseen.clear();
    hideBanner();
  },
};
