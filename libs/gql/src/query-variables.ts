import { operations } from './generated/operations';

/** The names of a query's arguments. An unknown query has none. */
export const getQueryVariables = (field: string): string[] =>
  Object.hasOwn(operations, field) ? (operations[field]?.flatVariables ?? []) : [];

/**
 * The arguments of a query by which the cache separates its entries, without the excluded ones,
 * which only choose a page. False if no argument remains, so that there is one entry.
 */
export function excludeQueryVariables(field: string, excluded: string[]): string[] | false {
  const variables = getQueryVariables(field).filter((name) => !excluded.includes(name));
  return variables.length > 0 && variables;
}
