/** Some clients send one category, others a list, which can contain null. */
export interface Categories {
  categories?: (string | null)[] | null;
  category?: string | null;
}

/** Undefined without a choice. */
export function chosenCategories({ categories, category }: Categories): string[] | undefined {
  const chosen = [category, ...(categories ?? [])].filter((name) => typeof name === 'string');
  return chosen.length > 0 ? chosen : undefined;
}
