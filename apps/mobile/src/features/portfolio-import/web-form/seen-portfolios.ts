import type { DashboardOverview } from '@korvane/portfolio';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

type Connected = Pick<DashboardOverview, 'connection' | 'uuid'>;

/** The connections that the user knows already, each with its portfolio. */
const seen = new Set<string>();

const getKey = ({ connection, uuid }: Connected) => `${uuid} ${connection?.type} ${connection?.id}`;

export const noteSeen = (portfolio: Connected) => {
  seen.add(getKey(portfolio));
};

export const isSeen = (portfolio: Connected) => seen.has(getKey(portfolio));

/** Notes the portfolios that an open screen shows with the data of their connections. */
export const useNoteSeen = (portfolios: readonly Connected[]) => {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    for (const one of portfolios) if (one.connection?.is_ready) noteSeen(one);
  }, [isFocused, portfolios]);
};
