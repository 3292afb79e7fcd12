import { toast } from '../toast/toast';
import type { LocalNotification } from './contract';

export function showBanner({ title, message }: LocalNotification, _onTap: () => void) {
  toast.show([title, message].filter(Boolean).join('\n'), { length: 'LONG', position: 'TOP' });
}
