import type { Host } from '../device/host.ts';

/** Timers that are cancelled when the phone stops, and report errors of their functions. */
export const createTimers = (fail: (error: unknown) => void) => {
  const running = new Set<number>();
  let isOver = false;

  const start =
    (schedule: typeof setTimeout | typeof setInterval): Host['timers']['after'] =>
    (work, time = 0, ...values) => {
      if (isOver) return 0;
      const run = () => {
        try {
          work(...values);
        } catch (error) {
          fail(error);
        }
      };
      // React Native expects a number, but Node returns an object.
      const id = Number(schedule(run, time));
      running.add(id);
      return id;
    };

  const cancel = (id?: number) => {
    if (id === undefined) return;
    running.delete(id);
    clearTimeout(id);
  };

  return {
    after: start(setTimeout),
    every: start(setInterval),
    cancel,
    now: () => performance.now(),
    stop() {
      isOver = true;
      for (const id of running) cancel(id);
    },
  };
};
