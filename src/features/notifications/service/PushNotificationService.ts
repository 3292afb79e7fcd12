import { Platform } from 'react-native';
import { config } from '@/core/config/config';
import { constants } from '@/core/helpers/constants';
import { logError } from '@/platform/logError';
import type { PushNotification } from '@/platform/pushService/contract';
import { pushService } from '@/platform/pushService/pushService';
import { storage } from '@/platform/storage/storage';
import { hasItsData } from '../rules/hasItsData';
import type { QueuedPush } from '../state/pushNotificationReducer';
import { runActiveModeSpecialCases, setLocalPN } from './localNotifications';
import { markNotificationReceived } from './markNotificationReceived';

type AddPnActions = Record<
  'addAppActivePn' | 'addAppBgPn' | 'addUserInteractionPn',
  (pn: QueuedPush) => void
>;

const carriesPayload = (record: PushNotification): record is QueuedPush => Boolean(record.data?.tavlero);

/**
 * The older push layer: checks and acknowledges each push, and by where the app is queues it in the store, shows it,
 * or both. It works without a page, too: a message can wake a closed app that draws nothing.
 */
export class PushNotificationService {
  private registeredToken = '';
  /** The ids of all pushes of this run. */
  private readonly received = new Set<unknown>();
  /** The three below come with `setup`, once there are pages. */
  private actions: AddPnActions | null = null;
  private appState: string | null = null;
  private setDeviceToken: ((token: string) => void) | null = null;

  constructor() {
    pushService.configure({
      onRegister: this.setToken,
      onNotification: this.onNotificationReceived,
      senderId: config.gcmSenderId,
      popInitialNotification: false,
      requestPermissions: Platform.OS !== 'ios',
    });
  }

  /** Ties the service to the store. Only now can it take the tap that opened the app. */
  setup(actions: AddPnActions, appState: string | null, setDeviceToken: (token: string) => void) {
    const first = this.appState === null;
    this.actions = actions;
    this.appState = appState;
    this.setDeviceToken = setDeviceToken;
    pushService.configure({ popInitialNotification: true, ...(first && { onRegister: this.setToken }) });
  }

  private readonly setToken = (token: string) => {
    this.setDeviceToken?.(token);
    if (token === this.registeredToken) return;
    this.registeredToken = token;
    const key = constants.asyncStorageKeys.deviceToken;
    storage
      .getItem(key)
      .then(stored => (stored === token ? undefined : storage.setItem(key, token)))
      .catch(error => logError('Push token', error));
  };

  /** Ends when the notification is up. A push that is refused gives its error as the result. */
  readonly onNotificationReceived = async (
    record: PushNotification,
    keepAwake?: (work: Promise<unknown>) => void,
  ) => {
    try {
      if (record.userInteraction) return this.actions?.addUserInteractionPn(JSON.parse(record.payload ?? ''));
      const push = this.validatePushNotification(record);
      const receipt = markNotificationReceived(config.apiUrl, push.data.tavlero.pnId);
      keepAwake?.(receipt);
      if (hasItsData(push.data.tavlero)) await this.casesGenerator(push);
    } catch (error) {
      return error;
    }
  };

  private validatePushNotification(record: PushNotification) {
    if (!carriesPayload(record)) throw new Error('Push notification has wrong format');
    const { pnId } = record.data.tavlero;
    if (this.received.has(pnId)) throw new Error('Duplicated notification');
    this.received.add(pnId);
    return record;
  }

  private async casesGenerator(push: QueuedPush) {
    switch (this.appState) {
      case 'active':
        this.actions?.addAppActivePn(push);
        return runActiveModeSpecialCases(push);
      case 'background':
        this.actions?.addAppBgPn(push);
        return setLocalPN(push);
      case null:
        return setLocalPN(push);
    }
  }
}
