/*
 * Joins a notification's title and message, leaving out an empty one, into one long toast at the
 * top.
 */
import { toast } from '../toast/toast';
import type { BannerReactions, LocalNotification } from './contract';

export function showBanner({ title, message }: LocalNotification, _reactions: BannerReactions) {
  toast.show([title, message].filter(Boolean).join('\n'), { length: 'LONG', position: 'TOP' });
}

/** A toast leaves by itself. */
export function hideBanner() {}
