import { useDashboardsWithoutAggregated } from '@korvane/portfolio';
import { useCallback } from 'react';
import { CustomSlug } from './custom-slug';

type Broker = { slug: string; name?: string | null };

const NO_BROKER = 'n/a';

/**
 * Returns a function that finds the source of a portfolio. Without a broker, it is the application
 * itself.
 */
export const useDashboardBroker = () => {
  const dashboards = useDashboardsWithoutAggregated();
  return useCallback(
    (uuid: string): Broker => {
      const dashboard = dashboards.find((entry) => entry.uuid === uuid);
      const broker = dashboard?.broker;
      if (!broker || dashboard.is_sample || broker.toLowerCase() === NO_BROKER) {
        return { slug: CustomSlug.KORVANE };
      }
      return { slug: broker, name: dashboard.connection?.broker_name };
    },
    [dashboards],
  );
};
