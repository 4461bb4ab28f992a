import type { Modifier } from '@apollo/client/cache';
import { clearNullishFields } from '@korvane/utils';

// biome-ignore lint/suspicious/noExplicitAny: only the caller knows what its fields hold.
type FieldModifier = Modifier<any>;

/** One function for every field, or one by name, where a missing one leaves its field alone. */
export type FieldModifiers =
  FieldModifier | { readonly [fieldName: string]: FieldModifier | null | undefined };

export const getFieldsToModify = (fields: FieldModifiers) =>
  typeof fields === 'function'
    ? fields
    : (clearNullishFields(fields) as Record<string, FieldModifier>);
