import { isEqual } from 'es-toolkit/predicate';

/** The headers that tell who asks, and in which language. */
export const IDENTITY = ['accept-language', 'Authorization'] as const;
export type Identity = { [Name in (typeof IDENTITY)[number]]?: string };

export interface EarlyAnswer {
  operationName: string;
  variables: object;
  identity: Identity;
  answer: Promise<object>;
}

interface Kept extends EarlyAnswer {
  asked: number;
}

declare global {
  var earlyAnswers: Kept[] | undefined;
}

/** Whoever comes later finds the world changed. */
const FRESH_FOR = 30_000;

/** For what a page asks while the application is still on its way. */
export const keepEarlyAnswer = (early: EarlyAnswer) => {
  globalThis.earlyAnswers ??= [];
  globalThis.earlyAnswers.push({ ...early, asked: performance.now() });
  // Nobody may come for it.
  early.answer.catch(() => {});
};

/** Gives an answer once, to the same question of the same person. */
export const takeEarlyAnswer = (question: Omit<EarlyAnswer, 'answer'>) => {
  const answers = globalThis.earlyAnswers ?? [];
  const index = answers.findIndex(({ answer: _, asked, ...early }) => {
    const isFresh = performance.now() - asked < FRESH_FOR;
    return isFresh && isEqual(early, question);
  });
  return index < 0 ? undefined : answers.splice(index, 1)[0]?.answer;
};
