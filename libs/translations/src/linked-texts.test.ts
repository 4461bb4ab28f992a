/** @jest-environment node */
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type NodePath, transformSync, types } from '@babel/core';
import { enResources } from './en';
import { linkedTexts } from './en/linked';
import { firstTexts } from './first-texts';

/** What opens for somebody who follows a link, what lies around it, and what comes right after. */
const LINKED = [
  'components/chart/InteractableTimeseriesChart',
  'components/comments/CommentForm',
  'components/post-card/PostContainer',
  'features/feed/FeedStack',
  'features/instrument/InstrumentDetailsScreen',
  'features/portfolio/DashboardStack',
  'features/portfolio/shared/SharedPortfolioScreen',
  'features/post/PostDetailsScreen',
  'features/profile/ProfileScreen',
].map((path) => join('apps/mobile/src', path));

/** Drawn on one's own portfolio alone, whose page waits for all texts. */
const OWNERS_ALONE =
  /\/(AnalysesUsed|PortfolioAnalysis|SyncingHint|RewindBanner|RewindBottomSheet|use-rewind-cards)\./;

const locate = (path: string) =>
  [path, `${path}.ts`, `${path}.tsx`, `${path}/index.ts`].find(
    (file) => /\.tsx?$/.test(file) && existsSync(file),
  );

/** What a module needs at once: neither types nor what it fetches later. */
const readImports = (file: string, text: string) => {
  const found: string[] = [];
  const collect = () => ({
    visitor: {
      Program: {
        exit(program: NodePath<types.Program>) {
          for (const { source, importKind, specifiers } of program.node.body.filter((node) =>
            types.isImportDeclaration(node),
          )) {
            const isType = (part: object) => 'importKind' in part && part.importKind === 'type';
            if (importKind === 'type' || (specifiers.length > 0 && specifiers.every(isType)))
              continue;
            if (source.value.startsWith('.')) found.push(join(dirname(file), source.value));
          }
        },
      },
    },
  });
  transformSync(text, {
    filename: join(process.cwd(), file),
    babelrc: false,
    configFile: false,
    code: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [join(process.cwd(), 'apps/mobile/direct-imports.cjs'), collect],
  });
  return found;
};

test('what links lead to has all of its texts before the rest of them has come', () => {
  const known = new Set<string>();
  const waiting = [...LINKED];
  const missing: string[] = [];
  const there = { ...firstTexts.en, ...linkedTexts };
  const key = new RegExp(`(?<=['"\`])(${Object.keys(enResources).join('|')}):(?=[\\w$])`, 'g');
  while (waiting.length > 0) {
    const file = locate(waiting.pop() ?? '');
    if (!file || known.has(file) || file.includes('translations/src')) continue;
    known.add(file);
    const text = readFileSync(file, 'utf8');
    waiting.push(...readImports(file, text));
    if (OWNERS_ALONE.test(file)) continue;
    for (const [, namespace = ''] of text.matchAll(key)) {
      if (!Object.hasOwn(there, namespace)) missing.push(`${namespace} in ${file}`);
    }
  }
  expect(known.size).toBeGreaterThan(300);
  expect(missing).toEqual([]);
});
