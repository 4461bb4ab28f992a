/**
 * Everything that survives a restart. To store a list, declare it beside its type:
 *
 *     declare module './state.ts' {
 *       interface State {
 *         links: ShortLink[];
 *       }
 *     }
 *
 * and fill it in `seed/seed.ts`. Stored data without the list get that of the seed, and new fields of
 * accounts get the values of `createAccount`. Items that belong to an account contain its id, so that
 * `accountsOf` finds it. Only a change of existing types needs a new version and a migration.
 */
export interface State {
  version: number;
}

/** Values of these fields are never edited, only replaced, so they aren't searched for changes. */
export const FIXED: ReadonlySet<string> = new Set(['delta', 'transactions', 'translations']);
