/** The parts of a portfolio that are loaded separately. */
export type Load = 'contents' | 'timeseries' | 'transactions';

/** Ids of requests. They count up, so the higher one is newer. */
interface Progress {
  /** The last request that was sent. */
  newest: number;
  /** The request whose answer is shown. */
  shown: number;
}

interface PortfolioRequests extends Partial<Record<Load, Progress>> {
  /**
   * Answers to this request and to earlier ones are ignored, because the portfolio may have changed
   * since, or because another user may have sent them.
   */
  outdated: number;
}

export type Requests = Record<string, PortfolioRequests>;

let count = 0;
export const createRequestId = () => `${++count}`;

interface Step {
  meta: { arg: { uuid: string }; requestId: string };
}

const find = (requests: Requests, load: Load, { meta }: Step) => requests[meta.arg.uuid]?.[load];

/** Notes a request that is sent. */
export const begin = (requests: Requests, load: Load, step: Step) => {
  const newest = Number(step.meta.requestId);
  const { shown = 0 } = find(requests, load, step) ?? {};
  const { uuid } = step.meta.arg;
  requests[uuid] = { outdated: newest - 1, ...requests[uuid], [load]: { newest, shown } };
};

/** Ignores the answers to all earlier requests. */
export const ignoreEarlier = (requests: Requests, { meta }: Step) => {
  const { uuid } = meta.arg;
  requests[uuid] = { ...requests[uuid], outdated: Number(meta.requestId) };
};

/** Whether the portfolio hasn't changed since the request, as far as this device knows. */
export const isCurrent = (requests: Requests, { meta }: Step) =>
  Number(meta.requestId) > (requests[meta.arg.uuid]?.outdated ?? Number.POSITIVE_INFINITY);

/** Whether an answer is newer than the one shown. If so, notes it as the one shown. */
export const accept = (requests: Requests, load: Load, step: Step) => {
  const progress = find(requests, load, step);
  const id = Number(step.meta.requestId);
  if (!progress || id <= progress.shown || !isCurrent(requests, step)) return false;
  progress.shown = id;
  return true;
};

/** Whether no newer request was sent. */
export const isNewest = (requests: Requests, load: Load, step: Step) =>
  Number(step.meta.requestId) >= (find(requests, load, step)?.newest ?? Number.POSITIVE_INFINITY);
