import type { NotificationChannel } from './contract';

/** The channel of all notifications, also of those that name none. */
export const defaultChannel: NotificationChannel = {
  id: 'default',
  name: 'Notifications',
  sound: 'default',
  visibility: 'public',
  importance: 'high',
};
