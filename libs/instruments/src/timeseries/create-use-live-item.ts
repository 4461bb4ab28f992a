import { useEffect, useMemo, useReducer, useRef, useState } from 'react';

type Input<Data> = { chartData: Data; currentPrice: number | undefined; hasIntradayData: boolean };

/**
 * Creates a hook that builds an item from the end of a chart. New chart data rebuild it at once,
 * new prices at most once in `wait` milliseconds.
 */
export const createUseLiveItem =
  <Data, Item>(build: (input: Input<Data>) => Item, wait = 1520) =>
  ({ chartData, currentPrice, hasIntradayData }: Input<Data>) => {
    const [waits, endWait] = useReducer((count: number) => count + 1, 0);
    const [builder] = useState(() => createBuilder(build, wait, endWait));
    const builtFor = useRef<Data>(undefined);
    useEffect(() => builder.cancel, [builder]);

    // biome-ignore lint/correctness/useExhaustiveDependencies: `waits` applies the latest price.
    return useMemo(() => {
      const isNew = builtFor.current !== chartData;
      builtFor.current = chartData;
      const input = { chartData, currentPrice, hasIntradayData };
      return isNew ? builder.buildNow(input) : builder.buildSometimes(input);
    }, [builder, chartData, currentPrice, hasIntradayData, waits]);
  };

const createBuilder = <Input, Item>(
  build: (input: Input) => Item,
  wait: number,
  onWaitOver: () => void,
) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let builtAt = 0;
  let item: Item;

  const cancel = () => {
    clearTimeout(timer);
    timer = undefined;
  };

  const buildNow = (input: Input) => {
    cancel();
    builtAt = Date.now();
    item = build(input);
    return item;
  };

  return {
    cancel,
    buildNow,
    /**
     * Returns the last item while it's newer than `wait`. `onWaitOver` is called when it can be
     * rebuilt.
     */
    buildSometimes(input: Input) {
      const rest = builtAt + wait - Date.now();
      if (rest <= 0) return buildNow(input);
      timer ??= setTimeout(() => {
        timer = undefined;
        onWaitOver();
      }, rest);
      return item;
    },
  };
};
