/** What of a portfolio is loaded by itself. */
type Load = 'contents' | 'timeseries' | 'transactions';

/** By their ids, which tell the newer one of two requests. */
interface Progress {
  /** The last that was sent. */
  newest: number;
  /** The one whose answer is shown. */
  shown: number;
}

export type Requests = Record<string, Partial<Record<Load, Progress>>>;

let count = 0;
export const createRequestId = () => `${++count}`;

interface Step {
  meta: { arg: { uuid: string }; requestId: string };
}

const find = (requests: Requests, load: Load, { meta }: Step) => requests[meta.arg.uuid]?.[load];

/** Whatever was sent before the first request that is known here belongs to somebody else. */
export const begin = (requests: Requests, load: Load, step: Step) => {
  const newest = Number(step.meta.requestId);
  const { shown = newest - 1 } = find(requests, load, step) ?? {};
  const { uuid } = step.meta.arg;
  requests[uuid] = { ...requests[uuid], [load]: { newest, shown } };
};

/** Whether an answer is newer than what is shown, which it then replaces. */
export const accept = (requests: Requests, load: Load, step: Step) => {
  const progress = find(requests, load, step);
  const id = Number(step.meta.requestId);
  if (!progress || id <= progress.shown) return false;
  progress.shown = id;
  return true;
};

/** Whether nothing has been asked for since. */
export const isNewest = (requests: Requests, load: Load, step: Step) =>
  Number(step.meta.requestId) >= (find(requests, load, step)?.newest ?? Number.POSITIVE_INFINITY);
