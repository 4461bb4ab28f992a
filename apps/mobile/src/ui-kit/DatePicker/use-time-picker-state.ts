import { useCountry } from '@korvane/settings';
import { useState } from 'react';
import { useLocale } from '../../store/selectors/settings';
import { useBottomSheetControllers } from '../BottomSheet/use-bottom-sheet-controllers';
import { formatLocalizedTime } from './format-time';

type Time = Date | number | null;

export type TimePickerOptions = {
  initialValue?: Time;
  maxDate?: Time;
  onChange?: (time: number, name: string) => void;
  name?: string;
};

/** What a time field shows, and the time that is being chosen for it. */
export const useTimePickerState = ({
  initialValue,
  maxDate,
  onChange,
  name = '',
}: TimePickerOptions) => {
  const [isOpened, open, hide] = useBottomSheetControllers();
  const [pending, setPending] = useState<Date>();
  const [language] = useLocale().split('-');
  // The language gives the words, the country the clock.
  const locale = `${language}-${useCountry().toUpperCase()}`;
  const value = pending ?? new Date(initialValue ?? Date.now());

  const close = () => {
    hide();
    setPending(undefined);
  };

  return {
    isOpened,
    open,
    close,
    value,
    maximumDate: maxDate ? new Date(maxDate) : undefined,
    formattedValue: initialValue ? formatLocalizedTime(initialValue, locale).toLowerCase() : '',
    locale,
    handleChange: setPending,
    handleSubmit() {
      close();
      onChange?.(Math.min(value.valueOf(), Number(maxDate ?? Number.POSITIVE_INFINITY)), name);
    },
  };
};
