/*
 * Checks a known digest, and text beyond ASCII against Node's own.
 */
import { sha256 } from './sha256';

it('digests the UTF-8 of a text', () => {
  expect(sha256('abc')).toBe('ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad');
  expect(sha256('ä€')).toBe(require('node:crypto').createHash('sha256').update('ä€').digest('hex'));
});
