/** A notification as the phone's notification library hands it over; `payload` only after a tap. */
export interface PushNotification {
  id?: string;
  silent?: boolean | string;
  sound?: string | null;
  userInteraction?: boolean;
  payload?: string;
  data?: { tavlero?: Record<string, unknown> };
}

export interface LocalNotification {
  /** A notification with the id of one that is still up replaces it. */
  id: string;
  title: string;
  subtitle?: string;
  message: string;
  ticker?: string;
  bigText?: string;
  vibrate?: boolean;
  vibration?: number;
  playSound?: boolean;
  soundName?: string | null;
  ongoing?: boolean;
  autoCancel?: boolean;
  channelId?: string;
  /** Comes back as `payload` when the guest taps the notification. */
  payload?: string;
  data?: Record<string, string>;
}

export interface NotificationChannel {
  id: string;
  name: string;
  sound?: string;
  visibility?: 'public' | 'private' | 'secret';
  importance?: 'low' | 'default' | 'high';
}

/** A data message of the messaging service: texts only. */
export interface RemoteMessage {
  data: Record<string, string>;
}

export type PushPermission = 'granted' | 'denied' | 'undecided';

export interface PushOptions {
  onRegister?(token: string): void;
  onNotification?(notification: PushNotification): void;
  senderId?: string;
  /** Whether the notification whose tap opened the app is handed over too. */
  popInitialNotification?: boolean;
  requestPermissions?: boolean;
}

export interface PushService {
  /** Each call changes the options it names; the others stay. */
  configure(options: PushOptions): void;
  getToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  getPermission(): Promise<PushPermission>;
  requestPermission(): Promise<PushPermission>;
  /** Messages that arrive while the app is in front; gives back the function that ends it. */
  onMessage(listener: (message: RemoteMessage) => void): () => void;
  /** Gives back the channel's id. */
  createChannel(channel: NotificationChannel): Promise<string>;
  show(notification: LocalNotification): Promise<void>;
}
