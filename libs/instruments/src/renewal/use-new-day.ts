import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { getBerlinDay, MINUTE } from './berlin-time';

/**
 * The server's clock may be a little late, and its answers would still be those of the day before.
 */
const CLOCK_MARGIN_MS = MINUTE;
/** A single timer until midnight would stop while the device sleeps. */
const CHECK_INTERVAL_MS = MINUTE / 2;

interface Moment {
  time: number;
  /** The date in the device's time zone. */
  date: string;
}

const getMoment = (): Moment => {
  const time = Date.now() - CLOCK_MARGIN_MS;
  return { time, date: new Date(time).toDateString() };
};

/** Compares the device's date first, because the first use of Berlin's time zone is slow. */
const isSameDay = (one: Moment, other: Moment) =>
  one.date === other.date && getBerlinDay(one.time) === getBerlinDay(other.time);

/**
 * Calls `onNewDay` when a new day has started, also if that happened while the device was asleep.
 * Figures that are based on the last close, or on units from before a split, are wrong from then
 * on. While `isPossible` is false, for example without a network, the call waits.
 */
export const useNewDay = (onNewDay: () => void, { isPossible = true } = {}) => {
  const isDue = useRef(false);
  const tellIfDue = useEffectEvent(() => {
    if (!isDue.current || !isPossible) return;
    isDue.current = false;
    onNewDay();
  });

  useEffect(() => {
    let seen = getMoment();
    const check = () => {
      const now = getMoment();
      if (AppState.currentState === 'background' || isSameDay(now, seen)) return;
      seen = now;
      isDue.current = true;
      tellIfDue();
    };
    const timer = setInterval(check, CHECK_INTERVAL_MS);
    const subscription = AppState.addEventListener('change', check);
    return () => {
      clearInterval(timer);
      subscription.remove();
    };
  }, []);
  useEffect(() => {
    if (isPossible) tellIfDue();
  }, [isPossible]);
};
