import type { TestEvent } from 'node:test/reporters';

/** A reporter for Node's test runner that writes nothing but the final numbers. */
export default async function* countTests(events: AsyncIterable<TestEvent>) {
  for await (const { type, data } of events) {
    // Each file has a summary too; the one of the whole run names no file.
    if (type === 'test:summary' && !data.file) yield JSON.stringify(data.counts);
  }
}
