import type { Reference } from '@apollo/client';
import { isObject } from '@korvane/utils';

/** Reads a field, by its name, of a reference or of a stored object. */
export type FieldReader = (fieldName: string, from: unknown) => unknown;

/** What an object's fields have to be; nested records are compared through references. */
type FieldValues = { readonly [fieldName: string]: unknown };

export type CacheFilter = FieldValues | ((reference: Reference, readField: FieldReader) => boolean);

export const compareObjects = (
  expected: FieldValues,
  stored: unknown,
  readField: FieldReader,
): boolean =>
  Object.entries(expected).every(([fieldName, value]) => {
    const actual = readField(fieldName, stored);
    return isObject(value) ? compareObjects(value, actual, readField) : value === actual;
  });
