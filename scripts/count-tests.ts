import type { TestEvent } from 'node:test/reporters';

/** A reporter for Node's test runner that only writes the final counts. */
export default async function* countTests(events: AsyncIterable<TestEvent>) {
  for await (const { type, data } of events) {
    // Each file has a summary, too. That of the whole run has no `file`.
    if (type === 'test:summary' && !data.file) yield JSON.stringify(data.counts);
  }
}
