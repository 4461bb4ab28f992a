import { randomBytes, scrypt, scryptSync, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import type { Account } from './account.ts';

const KEY_BYTES = 64;
const deriveKey = promisify<string, Buffer, number, Buffer>(scrypt);

/** Compared for unknown addresses, so that the answer takes as long as for known ones. */
const unknownPassword = [randomBytes(16), randomBytes(KEY_BYTES)].map(toHex).join(':');

const SHORTEST = 8;
/** Common passwords, which attackers try first. */
const COMMON = /^(password|passwort|qwert[yz]|abc123|letmein|welcome|iloveyou|korvane)\W*\d*\W*$/i;

/** The faults of a password, as codes for which the application has texts. */
export function findWeaknesses(password: string, email: string): string[] {
  const [name = ''] = email.split('@');
  const isGuessable =
    COMMON.test(password) ||
    /^\d*$/.test(password) ||
    new Set(password).size < 4 ||
    [email, name].includes(password.toLowerCase());
  return [
    ...(password.trim().length < SHORTEST ? ['min_length_error'] : []),
    ...(isGuessable ? ['secure_error'] : []),
  ];
}

export function hashPassword(password: string): string {
  const salt = randomBytes(16);
  return [salt, scryptSync(password, salt, KEY_BYTES)].map(toHex).join(':');
}

export async function passwordMatches(
  password: string,
  account: Pick<Account, 'password'> | undefined,
): Promise<boolean> {
  const hashed = account?.password;
  const [salt = '', key = ''] = (hashed ?? unknownPassword).split(':');
  const derived = await deriveKey(password, Buffer.from(salt, 'hex'), KEY_BYTES);
  // The password may have been changed while the hash was computed.
  return timingSafeEqual(derived, Buffer.from(key, 'hex')) && account?.password === hashed;
}

function toHex(bytes: Buffer): string {
  return bytes.toString('hex');
}
