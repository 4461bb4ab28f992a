/** Collects the errors of the application. Each message names the control that was touched before. */
export const createFailures = () => {
  const touches = [{ time: 0, name: 'the start' }];
  const missing = new Set<string>();
  let first: { stack: string; time?: number } | undefined;

  const explain = (what: string, time = Date.now()) =>
    new Error(`After ${touches.findLast((touch) => touch.time <= time)?.name}, ${what}`);
  return {
    explain,
    addTouch: (name: string) => void touches.push({ time: Date.now(), name }),
    /** Records the name of a native module that isn't simulated. Many of these are optional. */
    miss: (name: string) => void missing.add(name),
    /** The time is that of the error, if it is reported later. */
    fail(error: unknown, time?: number) {
      // Errors come from several realms, so `instanceof` doesn't recognise them.
      first ??= { stack: String((error as Error)?.stack ?? error), time };
    },
    check() {
      if (!first) return;
      const { stack, time } = first;
      const name = [...missing].find((missingName) => stack.includes(`'${missingName}'`));
      const advice = name ? `\n${name} isn't simulated yet. Add it to phones/device/modules.` : '';
      throw explain(`the application failed: ${stack}${advice}`, time);
    },
  };
};

export type Failures = ReturnType<typeof createFailures>;
