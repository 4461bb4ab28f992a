export interface Page {
  limit?: number | null;
  offset?: number | null;
}

/** One page of a list. Without a limit, everything from the offset on. */
export function pageOf<Item>(items: readonly Item[], { limit, offset }: Page): Item[] {
  const start = Math.max(0, offset ?? 0);
  return items.slice(start, start + Math.max(0, limit ?? items.length));
}
