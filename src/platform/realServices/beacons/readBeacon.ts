import type { RangedBeacon } from '../../beaconRanging/contract';

/** An iBeacon advertises under this maker, and its data begin with these bytes: the kind and the length of the rest. */
export const MAKER = 0x004c;
export const FRAME_START = [0x02, 0x15];
const FRAME_LENGTH = 23;

/** By the maker's number in four hexadecimal digits. */
type MakersData = Record<string, { bytes: number[] | null } | undefined>;

const hex = (number: number, digits: number) => number.toString(16).padStart(digits, '0');

/** Null for all else that advertises. `txPower` is the strength in dBm at one metre. */
export function readBeacon(makersData: MakersData | undefined): (RangedBeacon & { minor: number }) | null {
  const frame = Uint8Array.from(makersData?.[hex(MAKER, 4)]?.bytes ?? []);
  if (frame.length < FRAME_LENGTH || FRAME_START.some((byte, at) => frame[at] !== byte)) return null;

  const digits = Array.from(frame.subarray(2, 18), byte => hex(byte, 2)).join('');
  const numbers = new DataView(frame.buffer);
  return {
    uuid: digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-'),
    major: numbers.getUint16(18),
    minor: numbers.getUint16(20),
    txPower: numbers.getInt8(22),
  };
}
