import type { Reference } from '@apollo/client';
import { isObject } from '@korvane/utils';

/** Reads a field of a cached object, given itself or as a reference. */
export type FieldReader = (fieldName: string, from: unknown) => unknown;

/**
 * The values that an object's fields must have. Nested records are compared with referenced
 * objects.
 */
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
