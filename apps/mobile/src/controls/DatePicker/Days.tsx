/*
 * Draws the weeks of a month as a grid and turns presses and keys into a new date. Both ways end
 * in `choose`, which refuses days after `maxDate`, lets the focus follow, and reports the day with
 * the time of day that `value` has. The choice belongs to the parent and comes back as `value`. A
 * single cell can be reached with the tab key; from there the keys take over.
 */
import { IS_WEB } from '@korvane/platform';
import { createDynamicStyles, Pressable, Typography } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { type Dayjs, formatDate } from '@korvane/utils';
import { type KeyDownEvent, View } from 'react-native';
import { getWeeks, moveToDay, STEPS } from './month';
import { useFocusOnChoice } from './use-focus-on-choice';

/**
 * On the web a day is a cell of the surrounding grid and its rows; elsewhere it is announced as a
 * button. The type `object` keeps the compiler from checking the role against the props of
 * `Pressable`.
 */
const CELL: object = { role: IS_WEB ? 'gridcell' : 'button' };

type Props = {
  month: Dayjs;
  value: Dayjs;
  onChange: (date: Dayjs) => void;
  maxDate?: Dayjs;
};

/** The days of a month. Arrow keys move the choice by days and weeks, page keys by months. */
export const Days = ({ month, value, onChange, maxDate }: Props) => {
  const styles = useStyles();
  const [grid, moveFocus] = useFocusOnChoice(value);
  // Compares whole days, so the day of `maxDate` is allowed whatever its time. Without a `maxDate`
  // the call gives undefined, and no day is refused.
  const isAllowed = (day: Dayjs) => !maxDate?.isBefore(day, 'day');
  const choose = (day: Dayjs) => {
    if (!isAllowed(day)) return;
    // Runs before `onChange`, so it is done by the time the parent renders the new value. A
    // refused day doesn't get this far, and the focus stays.
    moveFocus();
    onChange(moveToDay(day, value, maxDate));
  };

  const step = (event: KeyDownEvent) => {
    // A key without an entry in `STEPS` keeps its usual effect. A step starts from `value`, even
    // while another month is in view.
    const day = STEPS[event.nativeEvent.key]?.(value);
    if (!day) return;
    // Arrow and page keys would otherwise scroll the page. This holds for a step that `maxDate`
    // refuses as well.
    event.preventDefault();
    choose(day);
  };

  const weeks = getWeeks(month);
  // The day where the tab key enters the grid. If the choice lies in another month, the first of
  // this month takes its place; otherwise the grid could be left without a cell to enter.
  const entrance = value.isSame(month, 'month') ? value : month.startOf('month');
  return (
    <View>
      <View aria-hidden style={styles.week}>
        {weeks[0]?.map((day) => (
          <Typography
            align="center"
            color="secondary"
            key={day.day()}
            size="small"
            style={styles.day}
          >
            {day.format('dd')}
          </Typography>
        ))}
      </View>
      <View onKeyDown={step} ref={grid} role="grid">
        {weeks.map((week) => (
          <View key={week[0]?.valueOf()} role="row" style={styles.week}>
            {week.map((day) => {
              const isChosen = day.isSame(value, 'day');
              // Days of the neighbouring months fill up the weeks. They look pale like the refused
              // ones, but can be pressed.
              const isPale = !isAllowed(day) || !day.isSame(month, 'month');
              return (
                <Pressable
                  aria-disabled={!isAllowed(day)}
                  aria-label={formatDate(day, 'spokenDate')}
                  aria-selected={isChosen}
                  disabled={!isAllowed(day)}
                  key={day.valueOf()}
                  onPress={() => choose(day)}
                  style={styles.day}
                  {...CELL}
                  tabIndex={day.isSame(entrance, 'day') ? 0 : -1}
                >
                  <View style={[styles.circle, isChosen && styles.chosen]}>
                    <Typography
                      style={[
                        styles.number,
                        isPale && styles.pale,
                        isChosen && styles.chosenNumber,
                      ]}
                    >
                      {day.date()}
                    </Typography>
                  </View>
                </Pressable>
              );
            })}
          </View>
        ))}
      </View>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  week: { flexDirection: 'row' },
  day: { flex: 1, alignItems: 'center', paddingVertical: 2, outlineColor: palette.focusOutline },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
  },
  chosen: { backgroundColor: CoreColor.PERSIAN_BLUE },
  number: { fontSize: 15, color: palette.textPrimary },
  pale: { color: palette.textSecondary },
  chosenNumber: { color: CoreColor.WHITE },
}));
