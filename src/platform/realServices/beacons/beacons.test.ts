/*
 * Tests beacons from the bytes of an advertisement to the reports of a period, and the permission
 * to scan. The Bluetooth package is replaced by a small radio that remembers whether it scans and
 * who listens. With the count of timers, that shows all that a ranging run can leave behind. The
 * ranging module keeps its state between the tests.
 */
import { PermissionsAndroid, Platform } from 'react-native';
import BleManager, { BleState } from 'react-native-ble-manager';
import { bleBluetooth } from './bleBluetooth';
import { bleRanging } from './bleRanging';
import { readBeacon } from './readBeacon';

const mockRadio = { scanning: false, listeners: new Set<(peripheral: object) => void>() };
jest.mock('react-native-ble-manager', () => ({
  ...jest.requireActual('../../../../node_modules/react-native-ble-manager/src/types'),
  __esModule: true,
  default: {
    start: jest.fn(async () => {}),
    checkState: jest.fn(async () => 'on'),
    scan: jest.fn(async () => void (mockRadio.scanning = true)),
    stopScan: async () => void (mockRadio.scanning = false),
    onDiscoverPeripheral(listener: (peripheral: object) => void) {
      mockRadio.listeners.add(listener);
      return { remove: () => mockRadio.listeners.delete(listener) };
    },
  },
}));

const uuid = '0a957bad-92ce-4b8e-9185-213657750f2d';
const ID = '0A957BAD92CE4B8E9185213657750F2D';
/**
 * Builds the data as the package gives it: bytes under the maker's four hexadecimal digits. Spaces
 * are only for reading.
 */
const frame = (hex: string, maker = '004c') => ({
  [maker]: { bytes: [...Buffer.from(hex.replaceAll(' ', ''), 'hex')] },
});
/**
 * Two bytes of start, sixteen of id and five of numbers make the 23 that a frame needs.
 */
const advertise = (numbers: string, rssi: number) =>
  mockRadio.listeners.forEach(hear =>
    hear({ rssi, advertising: { manufacturerData: frame(`0215 ${ID} ${numbers}`) } }),
  );

beforeEach(() => jest.useFakeTimers());

// Major and minor are unsigned, so 8001 is 32769, while the strength is a signed byte: C5 is 197,
// and 197 - 256 = -59.
it.each([
  ['major 1', frame(`0215 ${ID} 0001 0002 C5`), { uuid, major: 1, minor: 2, txPower: -59 }],
  ['major 10', frame(`0215 ${ID} 000A 0100 B3`), { uuid, major: 10, minor: 256, txPower: -77 }],
  [
    'high numbers, a byte more',
    frame(`0215 ${ID} FFFF 8001 04 64`),
    { uuid, major: 65535, minor: 32769, txPower: 4 },
  ],
  ['a short one', frame(`0215 ${ID} 0001 0002`), null],
  ['another maker’s', frame(`0215 ${ID} 0001 0002 C5`, '0059'), null],
  ['another kind of the same maker', frame(`1215 ${ID} 0001 0002 C5`), null],
  ['no bytes', { '004c': { bytes: null } }, null],
  ['no maker', undefined, null],
])('reads a frame: %s', (_, data, beacon) => expect(readBeacon(data)).toEqual(beacon));

it('reports each beacon once a period, and an empty period too', async () => {
  const reports = jest.fn();
  const unsubscribe = bleRanging.onRange(reports);
  await bleRanging.start('region', 10_000);
  advertise('0001 0002 C5', -80);
  advertise('0001 0003 C5', -70);
  advertise('0001 0002 C5', -60);
  // Only 20 bytes long, so it is no beacon and is missing from the report.
  advertise('0001', -50);
  // Two periods pass: the first reports minor 2 with its last strength, -60, still ahead of minor
  // 3 as it was heard first. The second has heard nothing and reports an empty list.
  jest.advanceTimersByTime(20_000);
  await bleRanging.stop('region');
  jest.advanceTimersByTime(20_000);
  unsubscribe();
  expect(reports.mock.calls).toMatchObject([
    [
      [
        { minor: 2, rssi: -60 },
        { minor: 3, rssi: -70 },
      ],
    ],
    [[]],
  ]);
});

it('takes starts and stops in their order, and leaves nothing running after a failure', async () => {
  const running = () => [mockRadio.scanning, mockRadio.listeners.size, jest.getTimerCount()];
  // The stop comes while the start still waits for Bluetooth. The start then sees that it is no
  // longer the current run and returns before it listens or scans.
  await Promise.all([bleRanging.start('region', 1000), bleRanging.stop('region')]);
  expect(running()).toEqual([false, 0, 0]);
  await Promise.all([
    bleRanging.start('region', 1000),
    bleRanging.stop('region'),
    bleRanging.start('region', 2000),
  ]);
  // Only the last start is still current after its waits, so there is one listener and one timer,
  // not two.
  expect(running()).toEqual([true, 1, 1]);

  jest.mocked(BleManager.checkState).mockResolvedValueOnce(BleState.Off);
  // The start ends the running scan before it checks Bluetooth, so this failure leaves no old run
  // going.
  await expect(bleRanging.start('region', 1000)).rejects.toThrow('Bluetooth is off');
  // Here the listener and the timer already exist when the scan fails, and the start has to take
  // them down again.
  jest.mocked(BleManager.scan).mockRejectedValueOnce('No BLE scanner available');
  await expect(bleRanging.start('region', 1000)).rejects.toBeDefined();
  expect(running()).toEqual([false, 0, 0]);
  // Counts the whole file: the promise of the first start is kept and given to every later run.
  expect(BleManager.start).toHaveBeenCalledTimes(1);
});

// At level 30 nothing is asked, so the refusal doesn't matter; from 31 on both permissions must be
// granted.
it.each([
  [30, 'never_ask_again', true],
  [31, 'granted', true],
  [31, 'denied', false],
])('at API level %i, with connecting %s, may scan: %s', async (level, answer, allowed) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(level);
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValue({
    'android.permission.BLUETOOTH_SCAN': 'granted',
    'android.permission.BLUETOOTH_CONNECT': answer,
  } as Awaited<ReturnType<typeof PermissionsAndroid.requestMultiple>>);
  expect(await bleBluetooth.requestPermission()).toBe(allowed);
});
