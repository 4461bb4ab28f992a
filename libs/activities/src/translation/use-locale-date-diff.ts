import { useTranslation } from '@korvane/translations';
import { getDatesDiff } from '@korvane/utils';
import { useSyncExternalStore } from 'react';

/** The age of a post in short form, such as "3H". It is updated every minute. */
export const useLocaleDateDiff = (date: string): string => {
  const { t } = useTranslation();
  return useSyncExternalStore(listenToTime, () => {
    const [amount, unit] = getDatesDiff(date);
    return `${amount}${t(`tools:${unit}_abbreviation`)}`;
  });
};

const UPDATE_INTERVAL_MS = 60_000;

const listenToTime = (onChange: () => void) => {
  const timer = setInterval(onChange, UPDATE_INTERVAL_MS);
  return () => clearInterval(timer);
};
