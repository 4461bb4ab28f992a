/*
 * Joins a field that shows a formatted time with a sheet of wheels. The state lives in
 * `useTimePickerState`: the wheels report to `handleChange`, the header's button calls
 * `handleSubmit`, and dismissing the sheet calls `close`. The hook takes `Date` objects and the
 * wheels take dayjs ones, so values are converted here in both directions.
 */
import { useTranslation } from '@korvane/translations';
import { dayjs } from '@korvane/utils';
import type { ComponentProps } from 'react';
import { BottomSheet } from '../BottomSheet/BottomSheet';
import { Header } from '../BottomSheet/Header';
import { InputView } from '../InputView';
import { hasTwelveHours } from './format-time';
import { type TimePickerOptions, useTimePickerState } from './use-time-picker-state';
import { Wheels } from './Wheels';

/**
 * The hook's `initialValue` is offered as `value`, like in the date field. `onOpen` is declared
 * anew because here it is an optional notice, while the field's own `onOpen` opens the sheet.
 */
type Props = Omit<ComponentProps<typeof InputView>, 'formattedValue' | 'onOpen'> &
  Omit<TimePickerOptions, 'initialValue'> & {
    value?: TimePickerOptions['initialValue'];
    onOpen?: () => void;
  };

/** A field for a time of day, with 12 or 24 hours as usual in the user's country. */
export const TimePicker = ({ value, maxDate, onChange, onOpen, name, ...field }: Props) => {
  const { t } = useTranslation();
  const picker = useTimePickerState({ initialValue: value, maxDate, onChange, name });
  const open = () => {
    onOpen?.();
    picker.open();
  };
  return (
    <>
      <InputView {...field} formattedValue={picker.formattedValue} onOpen={open} />
      <BottomSheet
        enableContentPanningGesture={false}
        onClose={picker.close}
        open={picker.isOpened}
        renderHeader={(header) => (
          <Header {...header} buttonText={t('shared:done')} onPress={picker.handleSubmit} />
        )}
        title={typeof field.label === 'string' ? field.label : ''}
      >
        <Wheels
          maxDate={picker.maximumDate && dayjs(picker.maximumDate)}
          onChange={(time) => picker.handleChange(time.toDate())}
          parts={
            hasTwelveHours(picker.locale) ? ['hourOfHalf', 'minute', 'half'] : ['hour', 'minute']
          }
          value={dayjs(picker.value)}
        />
      </BottomSheet>
    </>
  );
};
