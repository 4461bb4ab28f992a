import type { FieldPolicy } from '@apollo/client';

/** Cache rules for numbers that the API may send as text, which keeps all digits. */
export const numberFields = (...names: string[]): Record<string, FieldPolicy> =>
  Object.fromEntries(names.map((name) => [name, { read: readNumber }]));

const readNumber = (stored: unknown) => (typeof stored === 'string' ? Number(stored) : stored);
