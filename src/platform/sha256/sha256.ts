/*
 * Digests synchronously in JavaScript, so callers need not await the result.
 */
import { sha256 as digest } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { Sha256 } from './contract';

export const sha256: Sha256 = text => bytesToHex(digest(utf8ToBytes(text)));
