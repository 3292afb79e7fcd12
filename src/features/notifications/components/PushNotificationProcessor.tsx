export function PushNotificationProcessor() {
  return null;
}
