import { useTranslation } from '@korvane/translations';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import { ChevronUpOutlined } from '@korvane/ui-kit/icons/ChevronUpOutlined';
import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { useLocale } from '../../start/store/selectors/settings';
import { BottomSheet } from '../BottomSheet/BottomSheet';
import { Header } from '../BottomSheet/Header';
import { useBottomSheetControllers } from '../BottomSheet/use-bottom-sheet-controllers';
import { Calendar } from './Calendar';
import { Preview, type PreviewProps } from './Preview';
import { Wheels } from './Wheels';

export { DEFAULT_DATEPICKER_FORMAT } from './Preview';

type DateValue = Date | number | string | null;

type Props = Omit<PreviewProps, 'icon' | 'onPress' | 'value'> & {
  /** Without one, the present. */
  value?: DateValue;
  /** Told of the day that was confirmed, in milliseconds. */
  onChange?: (time: number, name: string) => void;
  name?: string;
  maxDate?: DateValue;
  /** Stands in for the field. */
  children?: ((open: () => void) => ReactNode) | ReactNode;
};

/** A field for a day. Its sheet shows a month, or wheels to turn for a day long ago. */
export const DatePicker = ({
  value,
  onChange,
  name = '',
  disabled = false,
  maxDate,
  children,
  ...field
}: Props) => {
  const { t } = useTranslation();
  const [isOpen, open, close] = useBottomSheetControllers();
  const [choice, setChoice] = useState(() => dayjs(value || undefined));
  const [hasWheels, setWheels] = useState(false);
  const locale = useLocale();
  const latest = maxDate ? dayjs(maxDate) : undefined;
  const Picker = hasWheels ? Wheels : Calendar;
  const format = new Intl.DateTimeFormat(locale, {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
  });

  const confirm = () => {
    if (!disabled) onChange?.(choice.valueOf(), name);
    close();
  };
  const dismiss = () => {
    setChoice(dayjs(value || undefined));
    close();
  };

  return (
    <>
      {children === undefined ? (
        <Preview
          {...field}
          disabled={disabled}
          onPress={open}
          value={dayjs(value || undefined).toDate()}
        />
      ) : (
        typeof children === 'function' && children(open)
      )}
      <BottomSheet
        classes={{ content: field.classes?.content }}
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
        <Picker format={format} maxDate={latest} onChange={setChoice} value={choice} />
      </BottomSheet>
    </>
  );
};
