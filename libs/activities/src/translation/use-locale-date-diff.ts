import { useTranslation } from '@korvane/translations';
import { getDatesDiff } from '@korvane/utils';
import { useSyncExternalStore } from 'react';

/** How old something is, in short: 3H. It grows older while one looks. */
export const useLocaleDateDiff = (date: string): string => {
  const { t } = useTranslation();
  return useSyncExternalStore(listenToTime, () => {
    const [amount, unit] = getDatesDiff(date);
    return `${amount}${t(`tools:${unit}_abbreviation`)}`;
  });
};

const MINUTE = 60_000;

const listenToTime = (onChange: () => void) => {
  const timer = setInterval(onChange, MINUTE);
  return () => clearInterval(timer);
};
