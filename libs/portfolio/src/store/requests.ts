/** The parts of a portfolio that are loaded separately. */
export type Load = 'contents' | 'timeseries' | 'transactions';

/** Ids of requests. They count up, so the higher one is newer. */
interface Progress {
  /** The last request that was sent. */
  newest: number;
  /** The request whose answer is shown. */
  shown: number;
}

export type Requests = Record<string, Partial<Record<Load, Progress>>>;

let count = 0;
export const createRequestId = () => `${++count}`;

interface Step {
  meta: { arg: { uuid: string }; requestId: string };
}

const find = (requests: Requests, load: Load, { meta }: Step) => requests[meta.arg.uuid]?.[load];

/**
 * Notes a request that is sent. Answers to requests before the first one noted here are ignored,
 * because another user may have sent them.
 */
export const begin = (requests: Requests, load: Load, step: Step) => {
  const newest = Number(step.meta.requestId);
  const { shown = newest - 1 } = find(requests, load, step) ?? {};
  const { uuid } = step.meta.arg;
  requests[uuid] = { ...requests[uuid], [load]: { newest, shown } };
};

/** Whether an answer is newer than the one shown. If so, notes it as the one shown. */
export const accept = (requests: Requests, load: Load, step: Step) => {
  const progress = find(requests, load, step);
  const id = Number(step.meta.requestId);
  if (!progress || id <= progress.shown) return false;
  progress.shown = id;
  return true;
};

/** Whether no newer request was sent. */
export const isNewest = (requests: Requests, load: Load, step: Step) =>
  Number(step.meta.requestId) >= (find(requests, load, step)?.newest ?? Number.POSITIVE_INFINITY);
