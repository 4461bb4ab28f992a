/** The only source of time, so that a test can stop it for everything at once. */
export interface Clock {
  /** Stops the clock at a time; null starts it again. */
  fix(moment: Date | null): void;
  now(): Date;
}

export function createClock(): Clock {
  let fixed: Date | null = null;
  return {
    fix(moment) {
      fixed = moment;
    },
    now: () => new Date(fixed ?? Date.now()),
  };
}
