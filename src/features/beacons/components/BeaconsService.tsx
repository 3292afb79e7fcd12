import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { selectAppState, setBluetoothState } from '@/core/session/appSettingsReducer';
import { useAppStore } from '@/core/state/hooks';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { useStoreChange } from '@/core/state/useStoreChange';
import { appBecomesActive, appBecomesInactive, appIsActive } from '@/platform/appState/appStateChanges';
import { bluetooth } from '@/platform/bluetooth/bluetooth';
import { BT_STATE, btIsSwitchingOff, btIsSwitchingOn, knownBtState } from '../rules/bluetoothStates';
import { BeaconScanner } from '../service/BeaconScanner';
import { sendBeacons, setFoundBeacons } from '../state/beaconsActions';
import { selectFrequentBeacons, selectRareBeacons } from '../state/beaconsReducer';

const selectBluetoothState = fieldsOf('appSettingsReducer')('bluetoothState');

type Batch = ReturnType<typeof selectRareBeacons>;

/** Ranges while the app is in front and Bluetooth is on, and reports each new batch. It draws nothing. */
export function BeaconsService() {
  const { dispatch, getState } = useAppStore();
  const [scanner] = useState(() => new BeaconScanner(found => dispatch(setFoundBeacons(found))));

  const report = (batch: Batch, before: Batch) => {
    if (batch.sentTime !== before.sentTime) dispatch(sendBeacons(batch.beacons));
  };
  useStoreChange(selectRareBeacons, report);
  useStoreChange(selectFrequentBeacons, report);

  useStoreChange(selectAppState, (now, before) => {
    if (appBecomesActive(before, now) && !scanner.USER_DIDNT_ALLOW_BT) void scanner.start();
    if (appBecomesInactive(before, now)) scanner.stop();
  });
  useStoreChange(selectBluetoothState, (now, before) => {
    if (btIsSwitchingOn(before, now) && appIsActive(selectAppState(getState()))) void scanner.start();
    if (btIsSwitchingOff(before, now)) scanner.stop();
  });

  useEffect(() => {
    const unsubscribe = bluetooth.onState(state => {
      if (knownBtState(state) === BT_STATE.TURNING_ON) scanner.USER_DIDNT_ALLOW_BT = false;
      if (Platform.OS !== 'ios') dispatch(setBluetoothState(knownBtState(state)));
    });
    // Without an adapter the start below fails too, and that is remembered.
    bluetooth.start().then(
      () => bluetooth.checkState(),
      () => {},
    );
    if (appIsActive(selectAppState(getState()))) void scanner.start();
    return () => {
      unsubscribe();
      scanner.stop();
    };
  }, [scanner, dispatch, getState]);

  return null;
}
