import {
  type BenchmarkInstrument,
  type BenchmarkItem,
  type BenchmarkRecord,
  getInitialItemsState,
  getUpdatedItems,
  ITEMS_LIMIT,
} from '@korvane/instruments';
import { useDashboards } from '@korvane/portfolio';
import { createContext, type ReactNode, useContext, useState } from 'react';
import { useDashboardTitle } from '../../hooks/use-dashboard-title';

interface Benchmarking {
  items: readonly BenchmarkItem[];
  /** Whether the maximum number of items is reached. */
  disabled: boolean;
  toggleSelection: (record: BenchmarkRecord) => void;
}

const BenchmarkingContext = createContext<Benchmarking>({
  items: [],
  disabled: false,
  toggleSelection() {},
});

type Props = {
  /** The first item of the comparison. */
  instrument?: BenchmarkInstrument;
  uuid?: string;
  children: ReactNode;
};

/** Holds the compared items while the comparison is open. */
export const BenchmarkingContextProvider = ({ instrument, uuid, children }: Props) => {
  const [dashboards] = useDashboards();
  const getTitle = useDashboardTitle();
  const [items, setItems] = useState<readonly BenchmarkItem[]>(() =>
    getInitialItemsState(
      dashboards.map((dashboard) => ({ ...dashboard, name: getTitle(dashboard) })),
      instrument,
      uuid,
    ),
  );
  return (
    <BenchmarkingContext
      value={{
        items,
        disabled: items.length === ITEMS_LIMIT,
        toggleSelection: (record) => setItems((current) => getUpdatedItems(record, current)),
      }}
    >
      {children}
    </BenchmarkingContext>
  );
};

export const useBenchmarkingContext = () => useContext(BenchmarkingContext);
