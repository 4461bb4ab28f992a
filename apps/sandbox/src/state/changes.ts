/** The JSON text of each list. */
export type Texts = Map<string, string>;

/** By list, where its text differs from the one before: from where, how much goes, what comes. */
type Changes = Record<string, [start: number, removed: number, added: string]>;

export function textsOf(state: object): Texts {
  return new Map(Object.entries(state).map(([name, list]) => [name, JSON.stringify(list)]));
}

export function joinTexts(texts: Texts): string {
  return `{${Array.from(texts, ([name, text]) => `${JSON.stringify(name)}:${text}`).join(',')}}`;
}

/**
 * Compares texts and not objects, which anybody may have edited anywhere: it takes a millisecond,
 * and what is written stays as small as the change.
 */
export function findChanges(before: Texts, after: Texts): Changes {
  const changes: Changes = {};
  for (const [name, text] of after) {
    const old = before.get(name) ?? '';
    if (text !== old) {
      const most = Math.min(text.length, old.length);
      const start = countShared(most, (from, to) => text.slice(from, to) === old.slice(from, to));
      const end = countShared(
        most - start,
        (from, to) =>
          text.slice(text.length - to, text.length - from) ===
          old.slice(old.length - to, old.length - from),
      );
      changes[name] = [start, old.length - start - end, text.slice(start, text.length - end)];
    }
  }
  return changes;
}

export function applyChanges(texts: Texts, changes: Changes) {
  for (const [name, [start, removed, added]] of Object.entries(changes)) {
    const text = texts.get(name) ?? '';
    texts.set(name, text.slice(0, start) + added + text.slice(start + removed));
  }
}

/** Halves what is left to compare, so that most is compared in large pieces. */
function countShared(most: number, isSame: (from: number, to: number) => boolean): number {
  let shared = 0;
  let end = most;
  while (shared < end) {
    const middle = Math.ceil((shared + end) / 2);
    if (isSame(shared, middle)) {
      shared = middle;
    } else {
      end = middle - 1;
    }
  }
  return shared;
}
