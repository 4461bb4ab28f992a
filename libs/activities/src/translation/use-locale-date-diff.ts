import { useTranslation } from '@korvane/translations';
import { getDatesDiff } from '@korvane/utils';
import { useSyncExternalStore } from 'react';

/** How old something is, in short: 3H. It grows older while one looks. */
export const useLocaleDateDiff = (date: string): string => {
  const { t } = useTranslation('tools');
  // As a text, so that nothing is drawn anew before it changes.
  const age = useSyncExternalStore(listenToTime, () => getDatesDiff(date).join(' '));
  const [amount, unit] = age.split(' ');
  return `${amount}${t(`${unit}_abbreviation`)}`;
};

const MINUTE = 60_000;

const listenToTime = (onChange: () => void) => {
  const timer = setInterval(onChange, MINUTE);
  return () => clearInterval(timer);
};
