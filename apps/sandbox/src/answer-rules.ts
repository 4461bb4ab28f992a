/** What shall happen to the next answers of an operation. */
export type AnswerRule = {
  /** The operation is carried out all the same, and only its answer suffers. */
  done: boolean;
  operation: string;
  times: number;
} & (
  | { kind: 'network' }
  /** The request is taken and never answered. */
  | { kind: 'silence' }
  | { kind: 'error'; status: number; body: unknown }
  | { kind: 'delay'; ms: number }
);

export interface AnswerRules {
  add(rule: AnswerRule): void;
  clear(): void;
  isEmpty(): boolean;
  /** Uses up one of the times of the oldest rule for any of the names. */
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
      const rule = rules.find(({ operation }) => names.includes(operation));
      if (rule) {
        rule.times -= 1;
        rules = rules.filter(({ times }) => times > 0);
      }
      return rule;
    },
  };
}
