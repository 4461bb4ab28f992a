import { isObject } from '@korvane/utils';

/** Names of fields; a nested record selects fields of the field. */
interface FieldNames {
  readonly [fieldName: string]: unknown;
}

/** The selection of these fields, as text. */
export const parseFieldsToQuery = (fields: FieldNames): string =>
  Object.entries(fields)
    .map(([name, nested]) =>
      isObject(nested) ? `${name} { ${parseFieldsToQuery(nested)} }` : name,
    )
    .join(' ');
