/** Names of fields; a nested record selects fields of the field. */
export interface FieldNames {
  readonly [fieldName: string]: unknown;
}

/** The selection of these fields, as text. */
export const parseFieldsToQuery = (fields: FieldNames): string =>
  Object.entries(fields)
    .map(([name, nested]) =>
      typeof nested === 'object' && nested !== null
        ? `${name} { ${parseFieldsToQuery(nested as FieldNames)} }`
        : name,
    )
    .join(' ');
