import { createHash, randomBytes, timingSafeEqual } from 'node:crypto';

/** For tokens and links. They are handed out once, and only their hash is kept. */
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
