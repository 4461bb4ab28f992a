import { globSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { transformSync } from '@babel/core';

const ROOT = resolve(__dirname, '../..');
const SOURCES = ['apps/mobile/src', 'libs/*/src', 'ui-kit/*/src'];
const IGNORED = /\.test\.|\/generated\//;

/**
 * The compiler skips these: they read a ref while rendering, catch errors of conditions, or cache
 * values by their own rules.
 */
const KNOWN = new Set([
  'useAllStylesBuilder',
  'useChangeEmailForm',
  'useConfirmedDashboardDeletion',
  'useCreateDashboard',
  'useDebouncedCallback',
  'useDeepMemo',
  'useDeleteAllTransactions',
  'useGetBondFundamentals',
  'useLiveUpdates',
  'useLoginQuery',
  'useMatch',
  'usePrevious',
  'usePreviousNonNullish',
  'usePrice',
  'useQueryClient',
  'useQueryErrorRefetch',
  'useRegistrationForm',
  'useSharedScroll',
  'useStoreInSight',
  'useTransactionFormSubmit',
  'useUnitsActionProps',
]);

const HELP = `React Compiler skips these functions, so they and what they draw are worked out anew each time.
Mostly one line has to move:
- a default value that is an element or a property of something: into a constant, or below the parameters
- a condition, "throw" or "finally" inside of "try": into a function of its own, outside of the hook
- "??=" and "import()": into an "if", and into a function outside
- a ref that is read or passed on while drawing: into an event, an effect, or a small hook of its own
- a ref that a hook has given: call it somethingRef, and it may be written to
If there is no better way to write it, add the name to KNOWN in apps/mobile/react-compiler.test.ts.`;

const files = globSync(`{${SOURCES}}/**/*.{ts,tsx}`, { cwd: ROOT }).filter(
  (file) => !IGNORED.test(file),
);

test('React Compiler skips no component or hook', () => {
  const skipped = files.flatMap(findSkipped);
  const added = skipped.filter(({ name }) => !KNOWN.has(name));
  if (added.length === 0) return;
  const list = added.map(({ name, file, line, reason }) => `${name} (${file}:${line}): ${reason}`);
  throw new Error([HELP, ...new Set(list)].join('\n\n'));
}, 300_000);

/** A result of `Date.now()` that the compiler stores for later renders. */
const STORED_TIME = / = (?!.*=>).*\bDate\.now\(\).*;\n\s+\$\[/;

test('components get the current time from `useNow`, because they would keep that of `Date.now()`', () => {
  const isStored = (file: string) => {
    const code = readFileSync(resolve(ROOT, file), 'utf8');
    return code.includes('Date.now()') && STORED_TIME.test(compile(file, code)?.code ?? '');
  };
  expect(files.filter(isStored)).toEqual([]);
}, 300_000);

type Place = { start: { line: number; index: number } };
type CompilerEvent = {
  kind: string;
  fnLoc: Place | null;
  detail: { reason: string; primaryLocation?: () => Place | null };
};

const findSkipped = (file: string) => {
  const code = readFileSync(resolve(ROOT, file), 'utf8');
  const skipped: { name: string; file: string; line?: number; reason: string }[] = [];
  const logEvent = (_: unknown, { kind, fnLoc, detail }: CompilerEvent) => {
    if (kind !== 'CompileError' || !fnLoc) return;
    const { line } = (detail.primaryLocation?.() ?? fnLoc).start;
    skipped.push({ name: findName(code, fnLoc.start.index), file, line, reason: detail.reason });
  };
  compile(file, code, logEvent);
  return skipped;
};

const compile = (
  file: string,
  code: string,
  logEvent?: (_: unknown, event: CompilerEvent) => void,
) =>
  transformSync(code, {
    babelrc: false,
    configFile: false,
    code: !logEvent,
    filename: file,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['babel-plugin-react-compiler', { logger: logEvent && { logEvent } }]],
  });

/** The name of the function, or of the constant to which it is assigned. */
const findName = (code: string, start: number) =>
  /^(?:async )?function (\w+)/.exec(code.slice(start))?.[1] ??
  code
    .slice(0, start)
    .match(/(?<=^\s*(?:export )?const )\w+/gm)
    ?.at(-1) ??
  'Without a name';
