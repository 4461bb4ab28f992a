import { operations } from './generated/operations';

/** The arguments of a field of the query type; none for a field that isn't there. */
export const getQueryVariables = (field: string): string[] =>
  Object.hasOwn(operations, field) ? (operations[field]?.flatVariables ?? []) : [];

/**
 * Those arguments that tell the cache's entries for a field apart, when some only page through
 * it; false if they would all share one entry.
 */
export function excludeQueryVariables(field: string, excluded: string[]): string[] | false {
  const variables = getQueryVariables(field).filter((name) => !excluded.includes(name));
  return variables.length > 0 && variables;
}
