/*
 * Tests the date and time fields through what a user does: open a sheet, press days, send keys or
 * turn wheels, then look at what `onChange` received. The tests share one `change` mock, cleared
 * before each of them, and a country that is written to the query cache once. The last two groups
 * call the formatting functions directly and render nothing. Dates are built from local parts, so
 * the expected values don't depend on the time zone of the machine.
 */
import { gql } from '@korvane/query';
import { dayjs } from '@korvane/utils';
import { act, fireEvent, render, screen } from '@testing-library/react';
import 'dayjs/locale/de';
import 'dayjs/locale/fr';
import { queryClient, Providers as wrapper } from '../../testing/application';
import { DatePicker, formatDay } from './DatePicker';
import { formatLocalizedTime } from './format-time';
import { TimePicker } from './TimePicker';

const LOCATION = gql`
  query {
    location: getLocale {
      country
      currency
    }
  }
`;
// Written straight into the cache, so that a component that reads this query from there finds a
// country without a request.
beforeAll(() => {
  const location = { __typename: 'Locale', country: 'US', currency: 'USD' };
  queryClient.getCache().writeQuery({ query: LOCATION, data: { location } });
});

/**
 * Months count from 0 in this constructor, so this is Friday, 17 May 2024, at 15:45.
 */
const SEEN = new Date(2024, 4, 17, 15, 45);
const change = jest.fn();
beforeEach(() => change.mockClear());

/**
 * The date sheet holds a second `Preview` with the same test id, so several elements can match.
 * The first one is the field.
 */
const open = (field: string) => fireEvent.click(screen.getAllByTestId(field)[0] as HTMLElement);
const finish = () => fireEvent.click(screen.getByText('Done'));
/**
 * Presses the first child of the dialog, which is expected to close the sheet without confirming.
 */
const dismiss = () =>
  fireEvent.click(screen.getByRole('dialog').firstElementChild ?? document.body);
const day = (name: string) => screen.getByRole('gridcell', { name });
/**
 * Also checks that exactly one day is selected, because the query throws if it finds none or
 * several.
 */
const getChoice = () => screen.getByRole('gridcell', { selected: true }).ariaLabel;

test('a day is reported only when it is confirmed, and keeps the time of day', () => {
  render(<DatePicker name="bought" onChange={change} value={SEEN.valueOf()} />, { wrapper });
  open('DATE_PICKER_FIELD');
  fireEvent.click(day('Monday, 6 May 2024'));
  dismiss();
  expect(change).not.toHaveBeenCalled();

  // The dismissed 6 May is forgotten, and the sheet opens again on the given day.
  open('DATE_PICKER_FIELD');
  expect(getChoice()).toBe('Friday, 17 May 2024');
  fireEvent.click(day('Thursday, 30 May 2024'));
  // The arrow moves on by a week: 30 May plus 7 days is 6 June, written as month 5 below, and
  // 15:45 is kept.
  fireEvent.keyDown(day('Thursday, 30 May 2024'), { key: 'ArrowDown' });
  finish();
  expect(change.mock.calls).toEqual([[new Date(2024, 5, 6, 15, 45).valueOf(), 'bought']]);
});

test('keys move through days and months, and the focus follows', () => {
  render(<DatePicker onChange={change} value={SEEN} />, { wrapper });
  open('DATE_PICKER_FIELD');
  act(() => day('Friday, 17 May 2024').focus());
  // The steps build on one another: from 17 May a month back, then a day back to 16 April, then a
  // month on to 16 May.
  for (const [key, expected] of [
    ['PageUp', 'Wednesday, 17 April 2024'],
    ['ArrowLeft', 'Tuesday, 16 April 2024'],
    ['PageDown', 'Thursday, 16 May 2024'],
  ] as const) {
    // The key goes to whatever has the focus, so a step fails if the one before left the focus
    // behind.
    fireEvent.keyDown(document.activeElement as Element, { key });
    expect(document.activeElement?.ariaLabel).toBe(expected);
  }
});

test('a new day keeps the time that another field has set meanwhile', () => {
  const draw = (value: number) => <DatePicker onChange={change} value={value} />;
  const { rerender } = render(draw(SEEN.valueOf()), { wrapper });
  // The same day, but 9:30 instead of 15:45. The 6 May chosen next must carry the new time, not
  // the one from the first rendering.
  rerender(draw(new Date(2024, 4, 17, 9, 30).valueOf()));
  open('DATE_PICKER_FIELD');
  fireEvent.click(day('Monday, 6 May 2024'));
  finish();
  expect(change).toHaveBeenCalledWith(new Date(2024, 4, 6, 9, 30).valueOf(), '');
});

test('no day after `maxDate` can be chosen', () => {
  // The limit is at noon, yet 18 May itself can be chosen. With the kept time it would be 15:45,
  // which is too late, so the limit itself is reported.
  const maxDate = new Date(2024, 4, 18, 12);
  render(<DatePicker maxDate={maxDate} onChange={change} value={SEEN} />, { wrapper });
  open('DATE_PICKER_FIELD');
  fireEvent.click(day('Sunday, 19 May 2024'));
  // This would lead to 17 June, beyond the limit, so the choice stays where it was.
  fireEvent.keyDown(day('Friday, 17 May 2024'), { key: 'PageDown' });
  expect(getChoice()).toBe('Friday, 17 May 2024');
  expect(screen.getByRole('button', { name: 'June 2024' }).ariaDisabled).toBe('true');
  fireEvent.click(day('Saturday, 18 May 2024'));
  finish();
  expect(change.mock.calls).toEqual([[maxDate.valueOf(), '']]);
});

test('a time is chosen with wheels, and is never later than `maxDate`', () => {
  const maxDate = new Date(2024, 4, 17, 16, 10);
  render(<TimePicker maxDate={maxDate} name="time" onChange={change} value={SEEN} />, { wrapper });
  expect(screen.getByTestId('TIME_PICKER_FIELD').textContent).toMatch(/^3:45\spm$/);
  // Both rounds start from 15:45, because `value` doesn't change. One hour up the wheel is 14:45;
  // one hour down would be 16:45, which is cut to 16:10.
  for (const key of ['ArrowUp', 'ArrowDown']) {
    open('TIME_PICKER_FIELD');
    fireEvent.keyDown(screen.getByRole('spinbutton', { name: 'Hour' }), { key });
    finish();
  }
  const earlier = new Date(2024, 4, 17, 14, 45);
  expect(change.mock.calls).toEqual([
    [earlier.valueOf(), 'time'],
    [maxDate.valueOf(), 'time'],
  ]);
});

test('"Done" reports the time that the wheels show, even while they still turn', () => {
  render(<TimePicker name="time" onChange={change} value={SEEN} />, { wrapper });
  open('TIME_PICKER_FIELD');
  for (const [name, row] of [
    ['Hour', 1],
    ['Minute', 5],
  ] as const) {
    const scroller = screen.getByRole('spinbutton', { name }).lastElementChild as Element;
    fireEvent.pointerDown(scroller);
    // With rows 40 high, the wheels are scrolled to 40 and 200. The afternoon is unchanged, so
    // they show 1:05 pm, which is 13:05.
    scroller.scrollTop = row * 40;
    fireEvent.scroll(scroller);
  }
  fireEvent.pointerDown(screen.getByText('Done'));
  finish();
  expect(change).toHaveBeenCalledWith(new Date(2024, 4, 17, 13, 5).valueOf(), 'time');
});

test.each([
  ['en', 'May 06, 2024'],
  ['de', '6. Mai 2024'],
  ['fr', '6 mai 2024'],
])('a date is written in the format of the language %s', (language, expected) => {
  // The language of dayjs is global, so it is put back for the tests that follow.
  const before = dayjs.locale();
  dayjs.locale(language);
  expect(formatDay(new Date(2024, 4, 6))).toBe(expected);
  dayjs.locale(before);
});

test.each([
  ['en-US', '3:45 PM'],
  ['en-DE', '15:45'],
  ['de-AT', '15:45'],
  ['de-US', '3:45 PM'],
])('the region decides between 12 and 24 hours: %s', (locale, expected) => {
  const time = formatLocalizedTime(SEEN, locale);
  // Depending on the runtime's locale data, a narrow no-break space can stand before "PM", so it
  // is replaced by a plain one.
  expect(time.replace(/\s/, ' ')).toBe(expected);
});
