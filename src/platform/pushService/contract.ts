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
  /** False makes a silent notification: it is up, but raises no banner. */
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

/** Notifications that raise no banner count as denied. */
export type PushPermission = 'granted' | 'denied' | 'undecided';

export interface PushOptions {
  onRegister?(token: string): void;
  /**
   * Its promise ends when the notification is up, and never fails. What goes on beside that, the receipt, is handed
   * to `keepAwake`: an app that a message has woken may be put to sleep again when both have ended.
   */
  onNotification?(notification: PushNotification, keepAwake?: (work: Promise<unknown>) => void): unknown;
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
  /** The messages that `routeMessage` gives to the newer layer; gives back the function that ends it. */
  onMessage(listener: (message: RemoteMessage) => void): () => void;
  /** Gives back the channel's id. */
  createChannel(channel: NotificationChannel): Promise<string>;
  show(notification: LocalNotification): Promise<void>;
  /** Takes down every notification of the app that is up. */
  dismissAll(): Promise<void>;
}

/** Of the stand-in's banner. `onGone` comes however it leaves, unless another takes its place. */
export type BannerReactions = { onTap(): void; onGone(): void };
