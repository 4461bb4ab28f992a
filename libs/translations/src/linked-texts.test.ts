/** @jest-environment node */
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type NodePath, transformSync, types } from '@babel/core';
import { enResources } from './en';
import { linkedTexts } from './en/linked';
import { firstTexts } from './first-texts';

/** The screens that links open, with their navigators, and the components that these load next. */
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

/** Only shown on the user's own portfolio, whose page waits for all texts. */
const ONLY_FOR_OWNERS =
  /\/(AnalysesUsed|PortfolioAnalysis|SyncingHint|RewindBanner|RewindBottomSheet|use-rewind-cards)\./;

const locate = (path: string) =>
  [path, `${path}.ts`, `${path}.tsx`, `${path}/index.ts`].find(
    (file) => /\.tsx?$/.test(file) && existsSync(file),
  );

/** Returns the modules that a module imports directly, without types and dynamic imports. */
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

test('screens that links open only use texts that are loaded first', () => {
  const known = new Set<string>();
  const waiting = [...LINKED];
  const missing: string[] = [];
  const loaded = { ...firstTexts.en, ...linkedTexts };
  const key = new RegExp(`(?<=['"\`])(${Object.keys(enResources).join('|')}):(?=[\\w$])`, 'g');
  while (waiting.length > 0) {
    const file = locate(waiting.pop() ?? '');
    if (!file || known.has(file) || file.includes('translations/src')) continue;
    known.add(file);
    const text = readFileSync(file, 'utf8');
    waiting.push(...readImports(file, text));
    if (ONLY_FOR_OWNERS.test(file)) continue;
    for (const [, namespace = ''] of text.matchAll(key)) {
      if (!Object.hasOwn(loaded, namespace)) missing.push(`${namespace} in ${file}`);
    }
  }
  expect(known.size).toBeGreaterThan(300);
  expect(missing).toEqual([]);
});
