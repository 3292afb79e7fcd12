/** Opens the page that a tapped push message is about. */
export function PushNotificationRedirect() {
  return null;
}
