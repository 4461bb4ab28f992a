/*
 * Keeps a picked time apart from the field's own value until it is submitted. `pending` wins over
 * the initial value, which wins over the current time. Closing clears it, so a dismissed choice
 * never reaches `onChange`.
 */
import { useCountry } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { useNow } from '@korvane/utils';
import { useState } from 'react';
import { useBottomSheetControllers } from '../BottomSheet/use-bottom-sheet-controllers';
import { formatLocalizedTime } from './format-time';

type Time = Date | number | null;

export type TimePickerOptions = {
  initialValue?: Time;
  maxDate?: Time;
  onChange?: (time: number, name: string) => void;
  name?: string;
};

/** The state of a time field: its text, and the time that is being chosen. */
export const useTimePickerState = ({
  initialValue,
  maxDate,
  onChange,
  name = '',
}: TimePickerOptions) => {
  const [isOpened, open, hide] = useBottomSheetControllers();
  const [pending, setPending] = useState<Date>();
  const { i18n } = useTranslation();
  const [language] = i18n.language.split('-');
  // The language decides about the words, the country about 12 or 24 hours.
  const locale = `${language}-${useCountry().toUpperCase()}`;
  const now = useNow();
  const value = pending ?? new Date(initialValue ?? now);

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
    // `close` comes first, yet `value` still holds the choice, because clearing `pending` only
    // shows in the next render. The result is in milliseconds and no later than `maxDate`; without
    // one, the limit is infinity.
    handleSubmit() {
      close();
      onChange?.(Math.min(value.valueOf(), Number(maxDate ?? Number.POSITIVE_INFINITY)), name);
    },
  };
};
