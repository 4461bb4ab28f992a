import { createHash, randomBytes, timingSafeEqual } from 'node:crypto';

/** Creates a token. It is sent once, and only its hash is stored. */
export function createSecret() {
  const secret = randomBytes(32).toString('base64url');
  return { hash: hashSecret(secret), secret };
}

export function hashSecret(secret: string): string {
  return createHash('sha256').update(secret).digest('hex');
}

export function matchesHash(secret: string, hash: string): boolean {
  return timingSafeEqual(Buffer.from(hashSecret(secret)), Buffer.from(hash));
}
