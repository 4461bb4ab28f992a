/**
 * Everything that survives a restart. Whoever keeps a list declares it here from beside its type:
 *
 *     declare module './state.ts' {
 *       interface State {
 *         links: ShortLink[];
 *       }
 *     }
 *
 * and fills it in `seed/seed.ts`, and that is all: saved data that lack it get what the seed has, and
 * new fields of an account what `createAccount` gives them. What belongs to an account names it in a
 * way that `accountsOf` finds. Only what changes its shape needs a new version and a migration.
 */
export interface State {
  version: number;
}

/**
 * What stands under these names is never edited: something else takes its place. So a large portfolio
 * or a long text isn't searched for changes.
 */
export const FIXED: ReadonlySet<string> = new Set(['delta', 'transactions', 'translations']);
