/** What happens to the next answers of an operation. */
export type AnswerRule = {
  /** Whether the operation is executed before its answer is lost. */
  done: boolean;
  /** The name of the operation or of a root field. `*` is for all. */
  operation: string;
  times: number;
} & (
  | { kind: 'network' }
  /** The request is never answered. */
  | { kind: 'silence' }
  | { kind: 'error'; status: number; body: unknown }
  | { kind: 'delay'; ms: number }
  /** Entries of the answer's lists are null. */
  | { kind: 'holes' }
);

export interface AnswerRules {
  add(rule: AnswerRule): void;
  clear(): void;
  isEmpty(): boolean;
  /** Applies the oldest rule for any of the names once, and removes it after its last time. */
  take(names: string[]): AnswerRule | undefined;
}

export function createAnswerRules(): AnswerRules {
  let rules: AnswerRule[] = [];
  return {
    add(rule) {
      rules.push({ ...rule });
    },
    clear() {
      rules = [];
    },
    isEmpty: () => rules.length === 0,
    take(names) {
      const rule = rules.find(({ operation }) => operation === '*' || names.includes(operation));
      if (rule) {
        rule.times -= 1;
        rules = rules.filter(({ times }) => times > 0);
      }
      return rule;
    },
  };
}
