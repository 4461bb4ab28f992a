import { relative, resolve } from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import { root } from './settings.ts';

/** A test that has failed, at least at its first try. */
export interface Failure {
  test: string;
  /** One line. */
  reason: string;
  hasPassedThen: boolean;
}

const REASON_LENGTH = 200;

interface Details {
  file?: string;
  /** Those of the groups, and that of the test. */
  names: string[];
  /** The message and the stack. */
  error: string;
  hasPassedThen?: boolean;
}

export function describeFailure({ file, names, error, hasPassedThen = false }: Details): Failure {
  const text = stripVTControlCharacters(error);
  // Up to the excerpt of the code, or the stack.
  const [message = ''] = text.split(/\n\s+(?:>? *\d+ \||at )/, 1);
  const path = file && relative(root, resolve(root, file));
  const line = path && Number.parseInt(text.split(`${path}:`)[1] ?? '', 10);
  return {
    test: [path && (line ? `${path}:${line}` : path), ...names].filter(Boolean).join(' › '),
    reason: message.replace(/\s+/g, ' ').trim().slice(0, REASON_LENGTH),
    hasPassedThen,
  };
}

/** Prints failures by name, those that count last. */
export function listFailures(failures: Failure[]): void {
  for (const [title, hasPassedThen] of [
    ['Passed only at the second try:', true],
    ['Failed:', false],
  ]) {
    const listed = failures.filter((failure) => failure.hasPassedThen === hasPassedThen);
    if (listed.length === 0) continue;
    console.log(title);
    for (const { test, reason } of listed) console.log(`  ${test}\n    ${reason}`);
    console.log();
  }
}
