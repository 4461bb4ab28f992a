import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createMarket } from '../../market/market.ts';
import { writtenPosts } from './index.ts';
import type { WrittenComment, WrittenText } from './text.ts';

const textsOf = ({ text, translations }: WrittenText) => [
  text,
  ...Object.values(translations ?? {}),
];

const textsOfAll = (comments: WrittenComment[] = []): string[] =>
  comments.flatMap((comment) => [...textsOf(comment), ...textsOfAll(comment.replies)]);

test('the market knows every instrument in the seeded posts', () => {
  const market = createMarket();
  const symbols = writtenPosts.flatMap((post) => [
    ...(post.poll ?? []),
    ...[...textsOf(post), ...textsOfAll(post.comments)].flatMap((text) =>
      [...text.matchAll(/\{(.*?)\}/g)].map(([, symbol = '']) => symbol),
    ),
  ]);
  assert.notEqual(symbols.length, 0);
  assert.deepEqual(
    symbols.filter((symbol) => !market.find(symbol)),
    [],
  );
});
