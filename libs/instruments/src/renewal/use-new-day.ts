import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { getBerlinDay, MINUTE } from './berlin-time';

/** The server's clock may be a little behind, and would answer with the day before. */
const MARGIN = MINUTE;
/** A timer to midnight would stand still while the device sleeps. */
const LOOK_EVERY = MINUTE / 2;

interface Moment {
  time: number;
  /** Where the person is now. */
  date: string;
}

const getMoment = (): Moment => {
  const time = Date.now() - MARGIN;
  return { time, date: new Date(time).toDateString() };
};

/** Also by the clocks of the markets, which nobody asks at the start: a first answer takes them long. */
const isSameDay = (one: Moment, other: Moment) =>
  one.date === other.date && getBerlinDay(one.time) === getBerlinDay(other.time);

/**
 * Calls back when a new day has begun, also one that began while the device slept: what was counted
 * from the last close, or in units from before a split, is wrong from then on. A day that begins at
 * an impossible moment, such as without a network, is told afterwards.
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
    const look = () => {
      const now = getMoment();
      if (AppState.currentState === 'background' || isSameDay(now, seen)) return;
      seen = now;
      isDue.current = true;
      tellIfDue();
    };
    const timer = setInterval(look, LOOK_EVERY);
    const subscription = AppState.addEventListener('change', look);
    return () => {
      clearInterval(timer);
      subscription.remove();
    };
  }, []);
  useEffect(() => {
    if (isPossible) tellIfDue();
  }, [isPossible]);
};
