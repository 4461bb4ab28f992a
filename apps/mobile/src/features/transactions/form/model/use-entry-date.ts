import { useNewDay } from '@korvane/instruments';
import { dayjs, isDayMoment } from '@korvane/utils';
import { useState } from 'react';
import { getDayMoment } from './day-moment';
import type { TransactionFormValues } from './types';

/**
 * Until the user chooses a date, a transaction has the current one, also if the form stays open
 * overnight.
 */
export const useEntryDate = (isChosenFirst: boolean) => {
  const [isChosen, setIsChosen] = useState(isChosenFirst);
  const [today, setToday] = useState(() => getDayMoment(Date.now()));
  const getToday = () => {
    // In another time zone, the same moment no longer stands for a whole day.
    const isToday = isDayMoment(today) && dayjs(today).isSame(dayjs(), 'day');
    return isToday ? today : getDayMoment(Date.now());
  };
  useNewDay(() => setToday(getToday()));

  const withDay = (values: TransactionFormValues, day: number) =>
    isChosen ? values : { ...values, timestamp: day };
  return {
    isChosen,
    setIsChosen,
    withDate: (values: TransactionFormValues) => withDay(values, today),
    /** For saving: the day may have changed since `useNewDay` checked it. */
    withLatestDate: (values: TransactionFormValues) => withDay(values, getToday()),
  };
};
