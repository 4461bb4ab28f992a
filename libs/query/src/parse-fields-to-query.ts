import { isObject } from '@korvane/utils';

/** Names of fields. A nested record selects fields of an object. */
interface FieldNames {
  readonly [fieldName: string]: unknown;
}

/** The GraphQL selection of these fields. */
export const parseFieldsToQuery = (fields: FieldNames): string =>
  Object.entries(fields)
    .map(([name, nested]) =>
      isObject(nested) ? `${name} { ${parseFieldsToQuery(nested)} }` : name,
    )
    .join(' ');
