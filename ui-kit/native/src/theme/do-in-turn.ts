/** In the pauses, the application reacts to what the user does. */
const PAUSE_MS = 16;

const waiting = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Does each work after a pause, in a task of its own. Returns a function that cancels it. */
export const doInTurn = (work: () => void) => {
  waiting.add(work);
  awaitPause();
  return () => {
    waiting.delete(work);
  };
};

const awaitPause = () => {
  timer ??= setTimeout(doNext, PAUSE_MS);
};

const doNext = () => {
  timer = undefined;
  const [work] = waiting;
  if (!work) return;
  waiting.delete(work);
  awaitPause();
  work();
};
