import type { TestEvent } from 'node:test/reporters';
import { describeFailure, type Failure } from './failures.ts';
import { explain } from './user-error.ts';

/** A reporter for Node's test runner that only writes the final counts and the failed tests. */
export default async function* report(events: AsyncIterable<TestEvent>) {
  const failures: Failure[] = [];
  /** The last error that each file has printed. */
  const printed: Record<string, string> = {};
  for await (const { type, data } of events) {
    if (type === 'test:stderr' && /^\w*Error\b/.test(data.message)) {
      printed[data.file] = data.message;
    }
    if (type === 'test:fail') {
      const { details, file = '', name } = data;
      // A file can also fail by itself, for instance at an import. Then it only prints why.
      const names = file.endsWith(name) ? [] : [name];
      const error = printed[name] ?? explain(details.error.cause ?? details.error);
      failures.push(describeFailure({ file, names, error }));
    }
    // There is no summary if a test never ends. Files report in turn, so it is in the first one here.
    if (type === 'test:interrupted') {
      const file = data.tests[0]?.file;
      failures.push(describeFailure({ file, names: [], error: 'It didn’t end.' }));
      yield JSON.stringify({ passed: 0, skipped: 0, todo: 0, failures });
    }
    // Each file has a summary, too. That of the whole run has no `file`.
    if (type === 'test:summary' && !data.file) {
      yield JSON.stringify({ ...data.counts, failures });
    }
  }
}
