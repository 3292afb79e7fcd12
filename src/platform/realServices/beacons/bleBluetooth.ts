import { PermissionsAndroid, Platform } from 'react-native';
import BleManager from 'react-native-ble-manager';
import type { Bluetooth } from '../../bluetooth/contract';

const ANDROID_12 = 31;

let started: Promise<void> | undefined;

export const bleBluetooth: Bluetooth = {
  async requestPermission() {
    // Before that version the manifest's word is enough, and a question is refused unseen.
    if (Number(Platform.Version) < ANDROID_12) return true;
    const { BLUETOOTH_SCAN, BLUETOOTH_CONNECT } = PermissionsAndroid.PERMISSIONS;
    const wanted = [BLUETOOTH_SCAN, BLUETOOTH_CONNECT];
    return PermissionsAndroid.requestMultiple(wanted).then(
      answers => wanted.every(permission => answers[permission] === 'granted'),
      () => false,
    );
  },
  // Once: a second start would make the package forget a running scan, which nothing could stop then.
  start: () => (started ??= BleManager.start({ showAlert: false })),
  checkState: () => void BleManager.checkState(),
  enable: () => BleManager.enableBluetooth(),
  onState(listener) {
    const subscription = BleManager.onDidUpdateState(({ state }) => listener(state));
    return () => subscription.remove();
  },
};
