import type { FieldPolicy } from '@apollo/client';
import { isNotNullish } from '@korvane/utils';

/** Cache rules for numbers that the API may send as text, which keeps all digits. */
export const numberFields = (...names: string[]): Record<string, FieldPolicy> =>
  Object.fromEntries(names.map((name) => [name, { read: readNumber }]));

const readNumber = (stored: unknown) => (typeof stored === 'string' ? Number(stored) : stored);

/** The cache rule of a list in which the API writes null for entries that no longer exist. */
export const LIST_WITHOUT_HOLES: FieldPolicy = {
  merge: false,
  read: (stored) => (Array.isArray(stored) ? stored.filter(isNotNullish) : stored),
};
