import { type Comment, createContentId, createPost, type Post } from '../activities/post.ts';
import { listLinks, listMentions, toRichText } from '../activities/rich-text.ts';
import { writtenPosts } from '../activities/texts/index.ts';
import { createCode } from '../portfolios/share-codes.ts';
import type { Services } from '../services.ts';

/** Adds new posts. Their texts repeat those of the seeded ones. */
export function addPosts(services: Services, count: number, language: string): string[] {
  const { clock, market, store } = services;
  const texts = writtenPosts.filter((written) => written.language === language);
  const writers = findWriters(services);
  const posts = Array.from({ length: count }, (_, index): Post[] => {
    const written = texts[index % texts.length];
    const delta = toRichText(written?.text ?? '', market.find);
    return written && writers.length > 0
      ? [
          createPost({
            id: createContentId(),
            activity_type: written.kind,
            code: createCode(12),
            created: clock.now().toISOString(),
            delta,
            language,
            media: (written.pictures ?? []).map((drawn) => ({ id: createContentId(), drawn })),
            owner: writers[index % writers.length] ?? '',
            symbols: written.poll ?? [],
            tags: listMentions(delta, 'hashtag'),
            urls: listLinks(delta),
          }),
        ]
      : [];
  }).flat();
  store.change((state) => {
    state.posts = [...state.posts, ...posts];
  });
  return posts.map(({ code }) => code);
}

/** Adds a comment with this number of answers, and gives its id. */
export function addThread(services: Services, { code }: Post, count: number): number {
  const { clock, store } = services;
  const writers = findWriters(services);
  const root = createContentId();
  const comments = Array.from(
    { length: count + 1 },
    (_, index): Comment => ({
      id: index === 0 ? root : createContentId(),
      created: clock.now().toISOString(),
      deleted: false,
      language: 'en',
      message: index === 0 ? 'What do you all think?' : `Answer ${index} of ${count}.`,
      owner: writers[index % writers.length] ?? '',
      parent: index === 0 ? null : root,
      post: code,
      root: index === 0 ? null : root,
      translations: {},
    }),
  );
  store.change((state) => {
    state.comments = [...state.comments, ...comments];
  });
  return root;
}

function findWriters({ store }: Services): string[] {
  return store.state.accounts
    .filter(({ profile, suspended }) => profile?.is_public && !suspended)
    .map(({ id }) => id);
}
