import { globSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import type { JSONReport, JSONReportSuite } from '@playwright/test/reporter';
import { describeFailure, type Failure } from './failures.ts';
import { type Run, runNode, type Settings, tool } from './processes.ts';
import type { Selection } from './selection.ts';
import { cache, root } from './settings.ts';

export interface Outcome extends Run {
  passed: number;
  skipped: number;
  failures: Failure[];
}

/** A test that never ends, or leaves a server open, must not keep the whole run from ending. */
const silenceMs = 10 * 60_000;

/** What a test has found in place of an element: all roles, or the whole document. */
const FOUND_INSTEAD =
  /^ *(Here are the accessible roles|Ignored nodes):[\s\S]*?(?=^ +(>? *\d+ \||at .*:\d+|●))/gm;

type Results = Omit<Outcome, keyof Run>;
const NO_RESULTS: Results = { passed: 0, skipped: 0, failures: [] };

/** The application and the packages, with Jest. */
export async function runUnitTests(selection: Selection): Promise<Outcome> {
  const report = prepareReport('unit');
  // Warnings and whole documents would hide why a test has failed. Only a single file prints them,
  // because people debug with it.
  const isBrief = !selection.isOneFile;
  const run = await runNode(
    [
      tool('jest', 'jest'),
      '--ci',
      '--json',
      `--outputFile=${report}`,
      '--passWithNoTests',
      ...(isBrief ? ['--silent'] : []),
      // The application is being built at the same time.
      `--maxWorkers=${Math.ceil(availableParallelism() / 2)}`,
      ...selection.paths.map(escapePattern),
    ],
    { silenceMs },
  );
  if (isBrief) run.output = run.output.replace(FOUND_INSTEAD, '');
  return addResults(run, report, (result) => ({
    passed: result.numPassedTests,
    skipped: result.numPendingTests + result.numTodoTests,
    failures: result.testResults.flatMap(readUnitFailures),
  }));
}

interface UnitTestFile {
  name: string;
  /** Set if the file has failed. */
  message: string;
  assertionResults: {
    ancestorTitles: string[];
    title: string;
    failureMessages: string[];
    /** The errors of the first try. */
    retryReasons?: string[];
  }[];
}

function readUnitFailures({ name: file, message, assertionResults }: UnitTestFile): Failure[] {
  const failures = assertionResults.flatMap(
    ({ ancestorTitles, title, failureMessages, retryReasons = [] }) => {
      const names = [...ancestorTitles, title];
      const hasPassedThen = failureMessages.length === 0;
      // The second try can also fail because of what the first has left behind.
      const [error] = [...retryReasons, ...failureMessages];
      return error ? describeFailure({ file, names, error, hasPassedThen }) : [];
    },
  );
  // A file can also fail by itself, for instance at an import or in `afterAll`.
  const [, error] = message.split('Test suite failed to run');
  if (error) failures.push(describeFailure({ file, names: [], error }));
  return failures;
}

/** The sandbox, with Node's own test runner. */
export function runSandboxTests(selection: Selection): Promise<Outcome> {
  return runNodeTests('sandbox', 'apps/sandbox/src/**/*.test.ts', selection);
}

/** The code of the phones' interface thread runs in a separate context. */
export const PHONE_FLAGS = ['--experimental-vm-modules', '--disable-warning=ExperimentalWarning'];

/** The built application on simulated phones, with a sandbox as its server. */
export function runPhoneTests(selection: Selection, bundles: string): Promise<Outcome> {
  return runNodeTests('phones', 'phones/*.test.ts', selection, {
    flags: PHONE_FLAGS,
    env: { PHONE_BUNDLES: bundles },
  });
}

async function runNodeTests(
  name: string,
  pattern: string,
  selection: Selection,
  { flags = [], env }: { flags?: string[]; env?: Settings } = {},
): Promise<Outcome> {
  const files = globSync(pattern, { cwd: root });
  const chosen = files.filter((file) => selection.covers(file));
  if (chosen.length === 0) return { exitCode: 0, output: '', ...NO_RESULTS };

  const report = prepareReport(name);
  const run = await runNode(
    [
      ...flags,
      '--test',
      '--test-reporter=spec',
      '--test-reporter-destination=stdout',
      `--test-reporter=${join(import.meta.dirname, 'node-report.ts')}`,
      `--test-reporter-destination=${report}`,
      ...chosen,
    ],
    { env, silenceMs },
  );
  return addResults(run, report, (result) => ({
    passed: result.passed,
    skipped: result.skipped + result.todo,
    failures: result.failures,
  }));
}

/** The built application in a browser, with a sandbox as its server. */
export async function runBrowserTests(
  selection: Selection,
  web: string,
  browser: string,
): Promise<Outcome> {
  const report = prepareReport('browser');
  const run = await runNode(
    [
      tool('@playwright/test', 'playwright'),
      'test',
      `--config=${join(root, 'e2e/playwright.config.ts')}`,
      '--reporter=dot,json',
      ...selection.paths.map(escapePattern),
    ],
    {
      env: {
        KORVANE_BROWSER: browser,
        PLAYWRIGHT_JSON_OUTPUT_FILE: report,
        SANDBOX_WEB: web,
      },
      silenceMs,
    },
  );
  return addResults(run, report, ({ errors, stats, suites }: JSONReport) => ({
    passed: stats.expected + stats.flaky,
    skipped: stats.skipped,
    failures: [
      ...suites.flatMap((file) => readBrowserFailures(file)),
      ...errors.map(({ location, message = '' }) =>
        describeFailure({ file: location?.file, names: ['outside of a test'], error: message }),
      ),
    ],
  }));
}

function readBrowserFailures(suite: JSONReportSuite, groups: string[] = []): Failure[] {
  const failures = suite.specs.flatMap(({ file, title, ok: hasPassedThen, tests }) => {
    const tries = tests.flatMap(({ results }) => results);
    const errors = tries.find((result) => result.errors.length > 0)?.errors ?? [];
    const error = errors.map(({ message }) => message).join('\n');
    const names = [...groups, title];
    return error ? describeFailure({ file: join('e2e', file), names, error, hasPassedThen }) : [];
  });
  const inner = suite.suites ?? [];
  return [
    ...failures,
    ...inner.flatMap((group) => readBrowserFailures(group, [...groups, group.title])),
  ];
}

/** Deletes the last report, so that it isn't read when the runner crashes. */
function prepareReport(name: string): string {
  const report = join(cache, 'tests', `${name}.json`);
  mkdirSync(dirname(report), { recursive: true });
  rmSync(report, { force: true });
  return report;
}

// biome-ignore lint/suspicious/noExplicitAny: each runner's report has another shape.
function addResults(run: Run, report: string, read: (result: any) => Results): Outcome {
  let results = NO_RESULTS;
  let { exitCode, output } = run;
  try {
    results = read(JSON.parse(readFileSync(report, 'utf8')));
  } catch (error) {
    exitCode ||= 1;
    output = `The test runner has written no report: ${(error as Error).message}\n${output}`;
  }
  return { exitCode, output, ...results };
}

function escapePattern(path: string): string {
  return path.replace(/[$()*+.?[\\\]^{|}]/g, '\\$&');
}
