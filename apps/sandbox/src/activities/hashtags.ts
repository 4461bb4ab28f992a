/*
 * Finds tags by their beginning and tells which ones are blocked. Tags aren't stored on their own:
 * they are counted anew from the posts the reader may see, so two readers can get different
 * figures.
 */
import { type Page, pageOf } from '../api/page.ts';
import type { Subject } from '../api/subject.ts';
import { fold } from '../fold.ts';
import { readerOf } from './reader.ts';

type Wanted = Page & { search?: string | null };

/** Tags that promise certain profits. */
const BLOCKED = new Set(['getrichquick', 'guaranteedprofit', 'pumpanddump']);

export const hashtags: Subject = {
  open: {
    detectBlockedTags: ({ tags }: { tags: (string | null)[] }) => ({
      results: tags.filter((name) => name !== null && isBlocked(name)).map((name) => ({ name })),
    }),
    /** Tags that begin with the searched text, the most used ones first. */
    getTags({ search, ...page }: Wanted, context) {
      const reader = readerOf(context);
      // Without a search text this is empty, and every tag begins with it.
      const beginning = fold(search ?? '');
      const counts = new Map<string, number>();
      for (const { tags } of context.store.state.posts.filter(reader.maySee)) {
        // The set counts a tag once for each post, even if the post has it as both "ETF" and
        // "etf".
        for (const tag of new Set(tags.map((name) => name.toLowerCase()))) {
          if (fold(tag).startsWith(beginning)) counts.set(tag, (counts.get(tag) ?? 0) + 1);
        }
      }
      // Tags with equal counts stay in the order in which they were first met.
      const found = [...counts].sort(([, one], [, other]) => other - one);
      const results = pageOf(found, page).map(([name, activities]) => ({
        name,
        counter: { activities, profiles: 0, total: activities },
      }));
      return { count: found.length, results };
    },
    isTagBlocked: ({ name }: { name: string }) => isBlocked(name),
  },
};

function isBlocked(tag: string): boolean {
  return BLOCKED.has(fold(tag));
}
