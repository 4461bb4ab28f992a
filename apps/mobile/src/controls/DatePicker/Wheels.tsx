import { type TextKey, useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import type { Dayjs } from '@korvane/utils';
import { range } from 'es-toolkit/math';
import { View } from 'react-native';
import { Wheel } from './Wheel';

const FIRST_YEAR = 1900;
const LAST_YEAR = 2100;
const HALF = 12;

type Part = {
  /** The name of the wheel. Without it, the texts of the options are the name. */
  name?: TextKey;
  /** The dayjs format of an option. `Intl` on phones has no `formatToParts`. */
  format: string;
  /** One date for each option. They differ from `value` only in this part. */
  getOptions: (value: Dayjs) => Dayjs[];
};

const PARTS = {
  day: {
    name: 'tools:days',
    format: 'D',
    getOptions: (value) => range(1, value.daysInMonth() + 1).map((day) => value.date(day)),
  },
  month: {
    name: 'tools:months',
    format: 'MMMM',
    getOptions: (value) => range(12).map((month) => value.month(month)),
  },
  year: {
    name: 'tools:years',
    format: 'YYYY',
    getOptions: (value) => range(FIRST_YEAR, LAST_YEAR).map((year) => value.year(year)),
  },
  hour: {
    name: 'tools:hours',
    format: 'HH',
    getOptions: (value) => range(2 * HALF).map((hour) => value.hour(hour)),
  },
  hourOfHalf: {
    name: 'tools:hours',
    format: 'h',
    getOptions: (value) =>
      range(HALF).map((hour) => value.hour(hour + (value.hour() < HALF ? 0 : HALF))),
  },
  minute: {
    name: 'tools:minutes',
    format: 'mm',
    getOptions: (value) => range(60).map((minute) => value.minute(minute)),
  },
  half: {
    format: 'A',
    getOptions: (value) => [0, HALF].map((half) => value.hour((value.hour() % HALF) + half)),
  },
} satisfies Record<string, Part>;

type Props = {
  value: Dayjs;
  onChange: (value: Dayjs) => void;
  /** Which wheels to show, in this order. */
  parts: (keyof typeof PARTS)[];
  maxDate?: Dayjs;
};

/** A wheel for each part of a date or a time. */
export const Wheels = ({ value, onChange, parts, maxDate }: Props) => {
  const { t } = useTranslation();
  return (
    <View style={styles.wheels}>
      {parts.map((type) => {
        const { name, format, getOptions }: Part = PARTS[type];
        const options = getOptions(value).filter((option) => !maxDate?.isBefore(option, 'year'));
        const texts = options.map((option) => option.format(format));
        return (
          <Wheel
            key={type}
            label={name ? t(name) : texts.join(', ')}
            onChange={(index) => {
              const option = options[index] ?? value;
              onChange(maxDate?.isBefore(option) ? maxDate : option);
            }}
            options={texts}
            value={options.findIndex((option) => option.isSame(value))}
          />
        );
      })}
    </View>
  );
};

const styles = RStyleSheet.create({ wheels: { flexDirection: 'row', gap: 8 } });
