import type { FieldPolicy } from '@apollo/client';
import { isNotNullish } from '@korvane/utils';

/* What an API may write in more than one way, and whoever reads it in one. */

/** Fields whose figures may come as text, which loses no digit. */
export const numberFields = (...names: string[]): Record<string, FieldPolicy> =>
  Object.fromEntries(names.map((name) => [name, { read: readNumber }]));

const readNumber = (stored: unknown) => (typeof stored === 'string' ? Number(stored) : stored);

/** A list in which something that is gone may have left a hole. */
export const LIST_WITHOUT_HOLES: FieldPolicy = {
  merge: false,
  read: (stored) => (Array.isArray(stored) ? stored.filter(isNotNullish) : stored),
};
