/** Some callers send one category, some a list, in which nothing may stand too. */
export interface Categories {
  categories?: (string | null)[] | null;
  category?: string | null;
}

/** Nothing when the caller didn't choose. */
export function chosenCategories({ categories, category }: Categories): string[] | undefined {
  const chosen = [category, ...(categories ?? [])].filter((name) => typeof name === 'string');
  return chosen.length > 0 ? chosen : undefined;
}
