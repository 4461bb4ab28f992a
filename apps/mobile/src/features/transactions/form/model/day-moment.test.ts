import { runInThisContext } from 'node:vm';
import { isDayMoment } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { range } from 'es-toolkit/math';
import { changeDay, changeTime, getDayMoment } from './day-moment';
import type { TransactionFormValues } from './types';
import { useEntryDate } from './use-entry-date';

/**
 * Sets the time zone of the process. Jest gives tests a copy of `process.env`, which dates don't
 * read.
 */
const travelTo = (zone: string | undefined) =>
  runInThisContext(zone ? `process.env.TZ = '${zone}'` : 'delete process.env.TZ');

const ownZone = process.env.TZ;
beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  travelTo(ownZone);
});

const getDate = (time: number, timeZone?: string) =>
  new Intl.DateTimeFormat('sv', { timeZone }).format(time);

/** The time zones of almost all users. */
const ZONES: [zone: string, hours: number][] = [
  ['Pacific/Honolulu', -10],
  ['America/New_York', -5],
  ['Europe/London', 0],
  ['Europe/Berlin', 1],
  ['Europe/Helsinki', 2],
  ['Asia/Tokyo', 9],
  ['Pacific/Auckland', 13],
];
const EDGES: typeof ZONES = [
  ['Etc/GMT+12', -12],
  ['Pacific/Pago_Pago', -11],
  ['Pacific/Kiritimati', 14],
];

test.each([...ZONES, ...EDGES])(
  'in %s a transaction has the chosen date and is never in the future',
  (zone, offset) => {
    travelTo(zone);
    expect(new Date(2026, 11, 31).getTimezoneOffset()).toBe(0 - offset * 60);
    const past = range(24).map((hour) => {
      jest.setSystemTime(new Date(2026, 11, 31, hour));
      const today = getDayMoment(Date.now());
      expect(today).toBeLessThanOrEqual(Date.now());
      expect(getDate(today, zone)).toBe('2026-12-31');
      return getDayMoment(new Date(2026, 0, 1, hour));
    });
    // All times of a day give the same moment, and so does a date without a time.
    expect(new Set([...past, getDayMoment('2026-01-01')]).size).toBe(1);
    expect(getDate(past[0] ?? 0, zone)).toBe('2026-01-01');
  },
);

test.each(ZONES)('a transaction entered in %s has the same date in all time zones', (zone) => {
  travelTo(zone);
  for (const day of [new Date(2026, 0, 1), new Date(2026, 6, 1)]) {
    jest.setSystemTime(new Date(2026, 11, 31));
    const dates = ZONES.map(([other]) => getDate(getDayMoment(day), other));
    expect(new Set(dates)).toEqual(new Set([getDate(day.valueOf(), zone)]));
  }
});

test('a chosen time is kept when the day changes', () => {
  travelTo('Europe/Berlin');
  jest.setSystemTime(new Date(2026, 11, 31));
  const [first, second] = [new Date(2026, 6, 1, 18), new Date(2026, 6, 2, 18)].map(Number);
  const day = getDayMoment(first);
  expect(changeDay(day, second ?? 0)).toBe(getDayMoment(second));
  // Noon in Berlin is 10:00 UTC in summer.
  const noon = changeTime(day, new Date(2026, 11, 31, 12, 0, 30).valueOf());
  expect(noon).toBe(new Date(2026, 6, 1, 12).valueOf());
  expect(isDayMoment(noon)).toBe(false);
  expect(changeDay(noon, second ?? 0)).toBe(second);
});

test('after a flight, a transaction without a chosen date has that of the new place', () => {
  travelTo('Asia/Tokyo');
  jest.setSystemTime(new Date('2026-12-29T23:00:00Z'));
  const { result } = renderHook(() => useEntryDate(false));
  const read = () => result.current.withDate({} as TransactionFormValues).timestamp;
  expect(getDate(read(), 'Asia/Tokyo')).toBe('2026-12-30');
  travelTo('America/New_York');
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect([getDate(read(), 'America/New_York'), isDayMoment(read())]).toEqual(['2026-12-29', true]);
});
