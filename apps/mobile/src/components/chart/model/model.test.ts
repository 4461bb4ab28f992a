/*
 * Tests the pure functions behind the chart without rendering it: from a series to its time range,
 * to scales for both axes, to SVG paths and back from a position to a point. The helpers below
 * build series and scales the way the chart does, and the expected numbers follow from the chosen
 * widths and heights.
 */
import { TimeseriesPeriod } from '@korvane/utils';
import { interpolatePath } from '../drawing/interpolate-path';
import { getChartRange, getTimeseriesRange } from './chart-range';
import { getPointIndexByX } from './get-point-index-by-x';
import { getTimeseriesLine } from './paths';
import { type Series, toTime } from './point';
import { getScaleX } from './scale-x';
import { getScaleY, getYAxisDomain } from './scale-y';

const { INTRADAY, WEEK } = TimeseriesPeriod;

/**
 * Each value is the index of its point, so values rise from 0 in steps of 1.
 */
const series = (...timestamps: string[]): Series =>
  timestamps.map((timestamp, value) => ({ timestamp, value }));

/**
 * Starts at 09:00 in Berlin, so a few hundred points stay within one day and have no gap.
 */
const everyMinute = (count: number) => {
  const start = toTime('2024-03-15T08:00Z');
  const times = Array.from({ length: count }, (_, minute) => new Date(start + minute * 60_000));
  return series(...times.map((time) => time.toISOString()));
};

/**
 * With `WEEK` the range ends at the last point and not in the evening. Options come last, so a
 * test can replace the chart range.
 */
const scale = (timeseries: Series, width: number, options = {}) => {
  const timeseriesRange = getTimeseriesRange(timeseries);
  const chartRange = getChartRange({ period: WEEK, timeseriesRange });
  return getScaleX({ chartRange, timeseries, width, ...options });
};

// Times are given in UTC and expected in Berlin time. The night spans two Berlin days and so isn't
// extended, although it is intraday. The single price gets five minutes, from 09:00 to 09:05, as a
// range without length couldn't be drawn.
test.each([
  ['day', INTRADAY, false, '2024-03-15T08:00Z', '2024-03-15T13:05Z', '09:00+01:00 23:00+01:00'],
  [
    'crypto day',
    INTRADAY,
    true,
    '2024-07-01T22:10Z',
    '2024-07-02T09:00Z',
    '00:00+02:00 23:59+02:00',
  ],
  ['night', INTRADAY, true, '2024-03-15T09:00Z', '2024-03-16T08:55Z', '10:00+01:00 09:55+01:00'],
  [
    'single price',
    WEEK,
    false,
    '2024-03-15T08:00Z',
    '2024-03-15T08:00Z',
    '09:00+01:00 09:05+01:00',
  ],
  [
    'start of summer',
    WEEK,
    false,
    '2024-03-29T08:00Z',
    '2024-04-02T08:00Z',
    '09:00+01:00 10:00+02:00',
  ],
] as const)(
  'the chart of a %s starts and ends at the right time',
  (_, period, hasCryptoData, first, last, expected) => {
    const timeseriesRange = getTimeseriesRange(series(first, last));
    const range = getChartRange({ period, hasCryptoData, timeseriesRange });
    // Drops the date and the seconds: `2024-03-15T09:00:00+01:00` becomes `09:00+01:00`.
    expect(range.map((text) => text.slice(11).replace(':00+', '+')).join(' ')).toBe(expected);
  },
);

test.each([
  ['any weekend', '2024-03-15', '+01:00', '2024-03-18', '+01:00'],
  ['the start of summer', '2024-03-29', '+01:00', '2024-04-01', '+02:00'],
  ['the end of summer', '2024-10-25', '+02:00', '2024-10-28', '+01:00'],
])('%s takes no space', (_, friday, fridayZone, monday, mondayZone) => {
  const at = (day: string, hour: string, zone: string) => toTime(`${day}T${hour}:00${zone}`);
  // Two days of fifteen and a half hours, ten pixels each hour.
  const scaleX = scale(
    series(`${friday}T07:30:00${fridayZone}`, `${monday}T23:00:00${mondayZone}`),
    310,
  );
  // Friday 22:00 is 14.5 hours after the start, at 145. Friday 23:00 and Monday 07:30 share place
  // 155, because the gap between them has no width.
  const places = [
    at(friday, '22:00', fridayZone),
    at(friday, '23:00', fridayZone),
    at(monday, '07:30', mondayZone),
    at(monday, '08:30', mondayZone),
  ].map((time) => scaleX(time));
  expect(places).toEqual([145, 155, 155, 165]);
  // Checked behind the gap, as place 155 itself belongs to two times.
  expect(scaleX.invert(165)).toBe(at(monday, '08:30', mondayZone));
});

test('a long series has points at equal distances and the live price at the edge', () => {
  // With the late point there are 161 times, enough for equal distances. The last regular point
  // has index 159.
  const long = everyMinute(160);
  const late = { timestamp: '2024-03-15T16:00:00.250Z', value: 0 };
  const [last] = long.slice(-1);
  const lastPlace = (timeseries: Series, options?: object) =>
    Math.round(scale(timeseries, 320, options)(toTime(last?.timestamp ?? '')));
  // Placed by time, the points would lie close together before the long pause.
  expect(lastPlace([...long, late])).toBe(Math.round((159 * 320) / 161));
  // Only 141 points are placed by time: 139 of 460 minutes put the last regular point at about 97
  // of 320.
  expect(lastPlace([...long.slice(-140), late])).toBeLessThan(150);
  const now = '2024-03-15T18:00:00Z';
  // The live price isn't part of the series but follows it at index 160. Distances are the width
  // divided by 160 points, so it lies exactly at 320.
  const chartRange = getChartRange({ period: WEEK, timeseriesRange: [long[0]?.timestamp, now] });
  expect(scale(long, 320, { chartRange, livePointTimestamp: now })(toTime(now))).toBe(320);
});

// Worked example for the first row: the range of 20 gets 2 below and 3 above, so the axis goes
// from 88 to 113, and 110 lies 3/25 of the height below the top, at 12. A flat line has no range,
// and the scale then returns the middle.
test.each([
  ['leaves space around the line', { data: [90, 110] }, 110, 12],
  ['includes the threshold', { data: [90, 110], threshold: 80 }, 80, 92],
  ['includes the live price', { data: [90, 110], currentPrice: 130 }, 130, 12],
  ['puts a flat line in the middle', { data: [7, 7], threshold: 7 }, 7, 50],
])('the chart %s', (_, { data, ...options }, value, place) => {
  const points = data.map((price) => ({ timestamp: '', value: price }));
  const scaleY = getScaleY(getYAxisDomain({ data: points, ...options }), 100);
  expect(scaleY(value)).toBeCloseTo(place);
});

test('every position belongs to a point', () => {
  const points = everyMinute(3);
  const scaleX = scale(points, 100);
  // The points lie at 0, 50 and 100. Place 1 is already after the first point and so belongs to
  // the second; places outside the chart belong to the first or last point.
  const indexes = [-20, 0, 1, 50, 51, 100, 130].map((x) => getPointIndexByX(points, scaleX, x));
  expect(indexes).toEqual([0, 0, 1, 1, 2, 2, 2]);
  expect(getPointIndexByX([], scaleX, 50)).toBe(-1);
});

test('the line skips a point without a value, and is empty without points', () => {
  const points = [...everyMinute(2), { timestamp: '2024-03-15T08:02Z', value: Number.NaN }];
  // The extent of 0 and 0 puts each value at half the height, which is 5. The missing value has no
  // position and is left out of the path.
  const scales = { scaleX: scale(points, 100), scaleY: getScaleY([0, 0], 10) };
  expect(getTimeseriesLine(points, scales)).toBe('M0,5L50,5');
  expect(getTimeseriesLine([], scales)).toBe('');
});

test('a line is interpolated to one with a different number of points', () => {
  const [short, long] = ['M0,0L10,10', 'M0,4L5,4L10,4'];
  // The shorter line gets its first point twice, so that both have three points. Halfway, its
  // second point has gone from 0,0 towards 5,4 and is at 2.5,2.
  expect(interpolatePath(short, long, 0)).toBe('M0,0L0,0L10,10');
  expect(interpolatePath(short, long, 0.5)).toBe('M0,2L2.5,2L10,7');
  expect(interpolatePath(short, long, 1)).toBe(long);
});
