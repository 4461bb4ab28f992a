import type { Modifier } from '@apollo/client/cache';
import { isNotNullish } from '@korvane/utils';
import { pickBy } from 'es-toolkit/object';

// biome-ignore lint/suspicious/noExplicitAny: only the caller knows what its fields hold.
type FieldModifier = Modifier<any>;

/** One function for every field, or one by name, where a missing one leaves its field alone. */
export type FieldModifiers =
  FieldModifier | { readonly [fieldName: string]: FieldModifier | null | undefined };

export const getFieldsToModify = (fields: FieldModifiers) =>
  typeof fields === 'function'
    ? fields
    : (pickBy(fields, isNotNullish) as Record<string, FieldModifier>);
