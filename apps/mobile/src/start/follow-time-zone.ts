import { AppState } from 'react-native';

/**
 * Uses the phone's new time zone after a flight. Hermes keeps the offsets from UTC that it has
 * looked up, and React Native 0.88 never tells it to forget them (`resetTimezoneCache`). It keeps
 * those of 32 periods, so asking for those of 40 years replaces all of them.
 */
export const followTimeZone = () => {
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    for (let year = 1970; year < 2010; year += 1) new Date(year, 0).getTimezoneOffset();
  });
};
