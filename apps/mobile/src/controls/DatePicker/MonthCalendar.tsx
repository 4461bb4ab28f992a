/*
 * Shows the days of one month below its name, with buttons to the months before and after. The
 * month in view is local state, apart from the chosen `value`: leafing through months reports
 * nothing, while choosing a day goes to `onChange`.
 */
import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { ChevronLeftOutlined } from '@korvane/ui-kit/icons/ChevronLeftOutlined';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { type Dayjs, formatDate } from '@korvane/utils';
import { useState } from 'react';
import { View } from 'react-native';
import { SvgContainer } from '../SvgContainer';
import { Days } from './Days';

type Props = {
  value: Dayjs;
  onChange: (date: Dayjs) => void;
  maxDate?: Dayjs;
};

/** Shows one month to choose a day from. */
export const MonthCalendar = ({ value, onChange, maxDate }: Props) => {
  // Remembers which value the month belongs to. The two are compared by identity, so the parent
  // must pass the same `Dayjs` object until the choice changes; a fresh one on each rendering
  // would undo the user's leafing.
  const [shown, setShown] = useState({ month: value, value });
  // A new value brings its month into view, until the user moves to another month.
  if (shown.value !== value) setShown({ month: value, value });

  const renderButton = (months: number, Icon: typeof ChevronLeftOutlined) => {
    // Dayjs keeps to the end of a shorter month: from 31 January the next step is the last day of
    // February, so no month is skipped.
    const month = shown.month.add(months, 'month');
    // Compares whole months: with a `maxDate` of 18 May, May can be reached but June can't.
    const disabled = maxDate?.isBefore(month, 'month');
    return (
      <Touchable
        accessibilityRole="button"
        accessibilityState={{ disabled }}
        aria-label={formatDate(month, 'month')}
        disabled={disabled}
        onPress={() => setShown({ month, value })}
        style={[styles.button, disabled && HIDDEN]}
      >
        <SvgContainer>
          <Icon />
        </SvgContainer>
      </Touchable>
    );
  };

  return (
    <View>
      <View style={styles.header}>
        {renderButton(-1, ChevronLeftOutlined)}
        <Typography.Headline aria-live="polite" size="medium">
          {formatDate(shown.month, 'month')}
        </Typography.Headline>
        {renderButton(1, ChevronRightOutlined)}
      </View>
      <Days maxDate={maxDate} month={shown.month} onChange={onChange} value={value} />
    </View>
  );
};

/** Invisible, but still takes its space beside the title. */
const HIDDEN = { opacity: 0 };

const styles = RStyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
});
