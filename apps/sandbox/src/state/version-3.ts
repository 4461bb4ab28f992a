/** The changes in the texts of lists: start, removed length and added text. */
type TextChanges = Record<string, [start: number, removed: number, added: string]>;

/** The text of the whole state, with the changes as they were written up to version 3. */
export function replayTextChanges(whole: string, changes: readonly string[]): string {
  const texts = new Map(
    Object.entries(JSON.parse(whole)).map(([name, list]) => [name, JSON.stringify(list)]),
  );
  for (const change of changes) {
    for (const [name, [start, removed, added]] of Object.entries<TextChanges[string]>(
      JSON.parse(change),
    )) {
      const text = texts.get(name) ?? '';
      texts.set(name, text.slice(0, start) + added + text.slice(start + removed));
    }
  }
  return `{${Array.from(texts, ([name, text]) => `${JSON.stringify(name)}:${text}`).join(',')}}`;
}
