import { randomBytes, scrypt, scryptSync, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const KEY_BYTES = 64;
const deriveKey = promisify<string, Buffer, number, Buffer>(scrypt);

/** Compared when nobody has the address, so that the answer takes as long as for a real one. */
const nobodysPassword = [randomBytes(16), randomBytes(KEY_BYTES)].map(toHex).join(':');

export function hashPassword(password: string): string {
  const salt = randomBytes(16);
  return [salt, scryptSync(password, salt, KEY_BYTES)].map(toHex).join(':');
}

export async function passwordMatches(password: string, hashed = nobodysPassword) {
  const [salt = '', key = ''] = hashed.split(':');
  const derived = await deriveKey(password, Buffer.from(salt, 'hex'), KEY_BYTES);
  return timingSafeEqual(derived, Buffer.from(key, 'hex'));
}

function toHex(bytes: Buffer): string {
  return bytes.toString('hex');
}
