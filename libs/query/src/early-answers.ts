import { isEqual } from 'es-toolkit/predicate';

/** The headers on which an answer depends: language and user. */
export const IDENTITY = ['accept-language', 'Authorization'] as const;
export type Identity = { [Name in (typeof IDENTITY)[number]]?: string };

export interface EarlyAnswer {
  operationName: string;
  variables: object;
  identity: Identity;
  answer: Promise<object>;
}

interface KeptAnswer extends EarlyAnswer {
  askedAt: number;
}

declare global {
  var earlyAnswers: KeptAnswer[] | undefined;
}

/** Older answers are not used. */
const MAX_AGE_MS = 30_000;

/**
 * Keeps the answer to a request that the page sent before the application's scripts were loaded.
 */
export const keepEarlyAnswer = (early: EarlyAnswer) => {
  globalThis.earlyAnswers ??= [];
  globalThis.earlyAnswers.push({ ...early, askedAt: performance.now() });
  // An answer that is never taken must not cause an unhandled rejection.
  early.answer.catch(() => {});
};

/** Returns an early answer to the same query of the same user, and removes it. */
export const takeEarlyAnswer = (request: Omit<EarlyAnswer, 'answer'>) => {
  const answers = globalThis.earlyAnswers ?? [];
  const index = answers.findIndex(({ answer: _, askedAt, ...early }) => {
    const isFresh = performance.now() - askedAt < MAX_AGE_MS;
    return isFresh && isEqual(early, request);
  });
  return index < 0 ? undefined : answers.splice(index, 1)[0]?.answer;
};
