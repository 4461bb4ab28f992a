import { checkBoundaries } from './boundaries.ts';
import { provideBrowser, provideOtherEngines } from './browser.ts';
import { provideEditorPage } from './editor-page.ts';
import { describeFailure, type Failure, listFailures } from './failures.ts';
import { providePhoneBundles } from './phone-bundles.ts';
import type { Run } from './processes.ts';
import { Selection } from './selection.ts';
import {
  checkGeneratedFiles,
  checkLint,
  checkPhoneTypes,
  checkTypes,
  checkUnused,
} from './static-checks.ts';
import {
  type Outcome,
  runBrowserTests,
  runPhoneTests,
  runSandboxTests,
  runUnitTests,
} from './test-runners.ts';
import { explain, UserError } from './user-error.ts';
import { provideWebBundle } from './web-bundle.ts';

const UNIT_TESTED = ['apps/mobile', 'libs', 'ui-kit'];
const selection = new Selection(process.argv.slice(2));
const total = { passed: 0, skipped: 0 };
const failures: Failure[] = [];

// Unit tests import the editor's page.
await provideEditorPage();

const types = checkTypes();
const steps = [
  step('types', () => types),
  step('types on phones', () => checkPhoneTypes(types)),
  step('lint', () => checkLint(selection)),
  step('boundaries', checkBoundaries),
  step('unused code', checkUnused),
];
if (selection.isEverything) steps.push(step('generated files', checkGeneratedFiles));
if (UNIT_TESTED.some((folder) => selection.reachesInto(folder))) {
  steps.push(step('unit tests', () => runUnitTests(selection)));
}
if (selection.reachesInto('apps/sandbox')) {
  steps.push(step('sandbox tests', () => runSandboxTests(selection)));
}
if (selection.reachesInto('phones')) {
  const built = step('phone applications', providePhoneBundles);
  const walked = built.then((bundles) =>
    step('phones', async () => runPhoneTests(selection, bundles ?? skip())),
  );
  steps.push(walked);
}
if (selection.reachesInto('e2e')) {
  const prepared = Promise.all([
    step('web application', () => provideWebBundle()),
    step('browser', async () => {
      const browser = await provideBrowser();
      if (selection.covers('e2e/engines.test.ts')) await provideOtherEngines();
      return browser;
    }),
  ]);
  // Browser tests depend on time, so nothing else runs beside them.
  await Promise.all(steps);
  const [web, browser] = await prepared;
  steps.push(
    step('browser tests', async () => runBrowserTests(selection, web ?? skip(), browser ?? skip())),
  );
}
await Promise.all(steps);

const failed = failures.filter(({ hasPassedThen }) => !hasPassedThen).length;
process.exitCode = failed === 0 ? 0 : 1;
if (total.passed + failed === 0) {
  // A single folder may have no tests.
  if (selection.isEverything) process.exitCode = 1;
  console.log('There was no test to run.');
}
listFailures(failures);
const skipped = total.skipped > 0 ? `, ${total.skipped} skipped` : '';
console.log(`tests: ${total.passed} passed, ${failed} failed${skipped}`);

/** Reports how a step went, and returns its result unless it failed. */
async function step<Result extends Run | string>(
  name: string,
  work: () => Promise<Result>,
): Promise<Result | undefined> {
  const start = performance.now();
  let result: Result | undefined;
  let problem: string | undefined;
  try {
    result = await work();
    if (typeof result === 'object' && result.exitCode !== 0) problem = result.output.trim();
  } catch (error) {
    problem = explain(error);
  }
  const named = count(result);

  const mark = problem === undefined ? 'ok    ' : 'FAILED';
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(`${mark}  ${name}  ${seconds} s`);
  if (problem === undefined) return result;
  console.log(`${problem}\n`);
  if (named.every(({ hasPassedThen }) => hasPassedThen)) {
    failures.push(describeFailure({ names: [name], error: problem }));
  }
  return undefined;
}

/** Adds up the results of a step with tests, and returns its failures. */
function count(result: Run | Outcome | string | undefined): Failure[] {
  if (typeof result !== 'object' || !('failures' in result)) return [];
  total.passed += result.passed;
  total.skipped += result.skipped;
  failures.push(...result.failures);
  return result.failures;
}

function skip(): never {
  throw new UserError('Not run, because a step above has failed.');
}
