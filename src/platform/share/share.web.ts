import { clipboard } from '../clipboard/clipboard';
import type { Share } from './contract';

export const share: Share = async ({ message, url, title }) => {
  // Senders put the link into the message as well where the phone's sheet shows no link of its own.
  const link = url && !message.includes(url) ? url : undefined;
  if (navigator.share) {
    try {
      await navigator.share({ text: message, title, url: link });
      return 'shared';
    } catch (error) {
      if (error instanceof Error && error.name === 'AbortError') return 'dismissed';
    }
  }
  await clipboard.copy([message, link].filter(Boolean).join(' '));
  return 'copied';
};
