import type { Modifier } from '@apollo/client/cache';
import { clearNullishFields } from '@korvane/utils';

// biome-ignore lint/suspicious/noExplicitAny: only the caller knows what its fields hold.
type FieldModifier = Modifier<any>;

/** One function for all fields, or one for each field by name; fields without one don't change. */
export type FieldModifiers =
  FieldModifier | { readonly [fieldName: string]: FieldModifier | null | undefined };

export const getFieldsToModify = (fields: FieldModifiers) =>
  typeof fields === 'function'
    ? fields
    : (clearNullishFields(fields) as Record<string, FieldModifier>);
