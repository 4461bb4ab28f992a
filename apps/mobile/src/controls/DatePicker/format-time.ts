import { dayjs } from '@korvane/utils';

/** Regions with a 12-hour clock. The JavaScript engines of phones can't tell. */
const TWELVE_HOUR_REGIONS =
  'AE AG AL AR AS AU BB BD BH BM BN BO BS BT CA CL CO CR CU CY DJ DM DO DZ EC EG EH ER ET FJ FM GD ' +
  'GH GM GR GT GU GY HK HN IN IQ JM JO KH KI KN KP KR KW KY LB LC LR LS LY MH MO MP MR MW MX MY NA ' +
  'NH NI NZ OM PA PE PG PH PK PR PS PW PY QA SA SB SD SG SL SO SS SV SY SZ TC TD TN TO TT TW UM US ' +
  'UY VC VE VG VI VU WS YD YE ZM';

/** Whether the region of a locale such as "en-US" has a 12-hour clock. */
export const hasTwelveHours = (locale: string) => {
  const [, region = '-'] = locale.split('-');
  return TWELVE_HOUR_REGIONS.includes(region) && locale !== 'fr-CA';
};

/** Hours and minutes, with 12 or 24 hours as usual in the locale's region. */
export const formatLocalizedTime = (time: Date | number, locale: string) =>
  new Intl.DateTimeFormat(locale, {
    hour: 'numeric',
    minute: 'numeric',
    hourCycle: hasTwelveHours(locale) ? 'h12' : 'h23',
  }).format(time);

const TIME: Intl.DateTimeFormatOptions = { hour: 'numeric', minute: 'numeric', hour12: true };

/** @public */
export const formatDate = (time: Date | number = 0, options = TIME, locale = dayjs.locale()) =>
  new Intl.DateTimeFormat(locale, options).format(time);
