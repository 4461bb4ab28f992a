import { useEffect, useMemo, useReducer, useRef, useState } from 'react';

type Input<Data> = { chartData: Data; currentPrice: number | undefined; hasIntradayData: boolean };

/**
 * A hook that gives what is built of a chart's last moment: at once for new data, and at most once
 * in a while as the price moves.
 */
export const createUseLiveItem =
  <Data, Item>(build: (input: Input<Data>) => Item, wait = 1520) =>
  ({ chartData, currentPrice, hasIntradayData }: Input<Data>) => {
    const [waits, endWait] = useReducer((count: number) => count + 1, 0);
    const [builder] = useState(() => createBuilder(build, wait, endWait));
    const builtFor = useRef<Data>(undefined);
    useEffect(() => builder.cancel, [builder]);

    // biome-ignore lint/correctness/useExhaustiveDependencies: after a wait the latest price counts.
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
    /** Gives what there is while it is young; when it is old, the caller is told to ask again. */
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
