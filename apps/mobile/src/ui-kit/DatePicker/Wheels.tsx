import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import type { Dayjs } from 'dayjs';
import { range } from 'es-toolkit/math';
import { View } from 'react-native';
import { Wheel } from './Wheel';

const FIRST_YEAR = 1900;
const LAST_YEAR = 2100;
const HALF = 12;

type Part = {
  /** Without a name it is called by its few choices. */
  name?: string;
  /** The moments that differ from this one in nothing else. */
  getOptions: (value: Dayjs, hasHalves: boolean) => Dayjs[];
};

const PARTS: Partial<Record<Intl.DateTimeFormatPartTypes, Part>> = {
  day: {
    name: 'tools:days',
    getOptions: (value) => range(1, value.daysInMonth() + 1).map((day) => value.date(day)),
  },
  month: {
    name: 'tools:months',
    getOptions: (value) => range(12).map((month) => value.month(month)),
  },
  year: {
    name: 'tools:years',
    getOptions: (value) => range(FIRST_YEAR, LAST_YEAR).map((year) => value.year(year)),
  },
  hour: {
    name: 'tools:hours',
    getOptions: (value, hasHalves) =>
      hasHalves
        ? range(HALF).map((hour) => value.hour(hour + (value.hour() < HALF ? 0 : HALF)))
        : range(2 * HALF).map((hour) => value.hour(hour)),
  },
  minute: {
    name: 'tools:minutes',
    getOptions: (value) => range(60).map((minute) => value.minute(minute)),
  },
  dayPeriod: {
    getOptions: (value) => [0, HALF].map((half) => value.hour((value.hour() % HALF) + half)),
  },
};

type Props = {
  value: Dayjs;
  onChange: (value: Dayjs) => void;
  /** Says which wheels there are, in which order, and how they read. */
  format: Intl.DateTimeFormat;
  maxDate?: Dayjs;
};

/** A wheel for each part of a date or a time. */
export const Wheels = ({ value, onChange, format, maxDate }: Props) => {
  const { t } = useTranslation();
  const parts = format.formatToParts(value.toDate());
  const hasHalves = parts.some(({ type }) => type === 'dayPeriod');
  return (
    <View style={styles.wheels}>
      {parts.map(({ type }) => {
        const part = PARTS[type];
        if (!part) return null;
        const options = part
          .getOptions(value, hasHalves)
          .filter((option) => !maxDate?.isBefore(option, 'year'));
        const texts = options.map(
          (option) =>
            format.formatToParts(option.toDate()).find((other) => other.type === type)?.value ?? '',
        );
        return (
          <Wheel
            key={type}
            label={part.name ? t(part.name) : texts.join(', ')}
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
