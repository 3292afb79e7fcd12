import { Platform } from 'react-native';
import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';
import { links } from '@/platform/links/links';
import { pushService } from '@/platform/pushService/pushService';

/** An order's progress comes by push: on iOS, a guest who is about to order is offered the way to the settings. */
export async function validatePermissionsPnIOS(cartLines: number) {
  if (Platform.OS !== 'ios' || cartLines === 0) return;
  const permission = await pushService.getPermission().catch(() => undefined);
  if (!permission || permission === 'granted') return;
  showAlert(texts.enablePushNotifications, texts.enablePushNotificationsText, [
    { text: texts.openSettings, onPress: () => void links.openAppSettings() },
    { text: texts.cancel, style: 'cancel' },
  ]);
}
