import type { TestEvent } from 'node:test/reporters';
import { describeFailure, type Failure } from './failures.ts';
import { explain } from './user-error.ts';

/** A reporter for Node's test runner that only writes the final counts and the failed tests. */
export default async function* report(events: AsyncIterable<TestEvent>) {
  const failures: Failure[] = [];
  for await (const { type, data } of events) {
    if (type === 'test:fail') {
      const { error } = data.details;
      failures.push(
        describeFailure({
          file: data.file,
          names: [data.name],
          error: explain(error.cause ?? error),
        }),
      );
    }
    // Each file has a summary, too. That of the whole run has no `file`.
    if (type === 'test:summary' && !data.file) {
      yield JSON.stringify({ ...data.counts, failures });
    }
  }
}
