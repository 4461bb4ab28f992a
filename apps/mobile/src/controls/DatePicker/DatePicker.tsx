/*
 * Shows a date field and a sheet in which a date is tried out before it is confirmed. `choice` is
 * the draft that the calendar or the wheels change: the header's button hands it to `onChange`,
 * and dismissing the sheet throws it away. The field itself shows the given value, not the draft.
 * The given date is compared in milliseconds, so a parent may pass a new but equal `Date` on each
 * rendering without losing the draft.
 */
import { useTranslation } from '@korvane/translations';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import { ChevronUpOutlined } from '@korvane/ui-kit/icons/ChevronUpOutlined';
import { dayjs } from '@korvane/utils';
import { type ReactNode, useState } from 'react';
import { BottomSheet } from '../BottomSheet/BottomSheet';
import { Header } from '../BottomSheet/Header';
import { useBottomSheetControllers } from '../BottomSheet/use-bottom-sheet-controllers';
import { MonthCalendar } from './MonthCalendar';
import { Preview, type PreviewProps } from './Preview';
import { Wheels } from './Wheels';

export { formatDay } from './Preview';

type DateValue = Date | number | string | null;

type Props = Omit<PreviewProps, 'icon' | 'onPress' | 'value'> & {
  /** The current time by default. */
  value?: DateValue;
  /** Called with the confirmed date, in milliseconds. */
  onChange?: (time: number, name: string) => void;
  name?: string;
  maxDate?: DateValue;
  onOpen?: () => void;
  /** Replaces the field. */
  children?: ((open: () => void) => ReactNode) | ReactNode;
};

/** A date field. Its sheet shows a calendar, or wheels that reach distant years faster. */
export const DatePicker = ({
  value,
  onChange,
  name = '',
  disabled = false,
  maxDate,
  onOpen,
  children,
  ...field
}: Props) => {
  const { i18n, t } = useTranslation();
  const [isOpen, show, close] = useBottomSheetControllers();
  // Null and an empty string count as not given, and `dayjs(undefined)` then stands for the
  // current time.
  const given = value ? dayjs(value).valueOf() : undefined;
  const [choice, setChoice] = useState(() => dayjs(given));
  const [known, setKnown] = useState(given);
  // Not reset on closing, so the sheet opens again with the picker that was used last.
  const [hasWheels, setWheels] = useState(false);
  const latest = maxDate ? dayjs(maxDate) : undefined;
  // Both pickers work on the same `choice`, so switching between them keeps the draft. The
  // calendar makes no use of `parts`.
  const Picker = hasWheels ? Wheels : MonthCalendar;

  // Another field may change the time of this date. A day chosen afterwards must keep that time.
  if (!Object.is(given, known)) {
    // Setting state while rendering makes React start over before the old choice is shown. Storing
    // `given` ends the repetition, as the next pass finds both equal. `Object.is` matters for an
    // invalid date: its NaN equals itself there, while `!==` would go on forever.
    setKnown(given);
    setChoice(dayjs(given));
  }

  const open = () => {
    onOpen?.();
    show();
  };
  const confirm = () => {
    if (!disabled) onChange?.(choice.valueOf(), name);
    close();
  };
  const dismiss = () => {
    // Without this, the abandoned draft would still be chosen when the sheet opens again.
    setChoice(dayjs(given));
    close();
  };

  return (
    <>
      {children === undefined ? (
        <Preview {...field} disabled={disabled} onPress={open} value={dayjs(given).toDate()} />
      ) : (
        typeof children === 'function' && children(open)
      )}
      <BottomSheet
        classes={{ content: field.classes?.content }}
        enableContentPanningGesture={!hasWheels}
        onClose={dismiss}
        open={isOpen}
        renderHeader={(header) => (
          <Header {...header} buttonText={t('shared:done')} onPress={confirm} />
        )}
        title={t('shared:datepicker')}
      >
        <Preview
          disabled={disabled}
          icon={hasWheels ? <ChevronUpOutlined /> : <ChevronDownOutlined />}
          onPress={() => setWheels(!hasWheels)}
          renderLabel={field.renderLabel}
          value={choice.toDate()}
        />
        <Picker
          maxDate={latest}
          onChange={setChoice}
          parts={
            i18n.language.startsWith('en') ? ['month', 'day', 'year'] : ['day', 'month', 'year']
          }
          value={choice}
        />
      </BottomSheet>
    </>
  );
};
