import { InstrumentCategoryEnum } from '@korvane/gql';
import { isIncludeString } from '@korvane/utils';
import darkDE000A0D8Q23 from './proxied/dark/DE000A0D8Q23.png';
import darkDE000LUSDAX6 from './proxied/dark/DE000LUSDAX6.png';
import darkIE00B4L5Y983 from './proxied/dark/IE00B4L5Y983.png';
import darkIE00B5BMR087 from './proxied/dark/IE00B5BMR087.png';
import darkIE00B6R52259 from './proxied/dark/IE00B6R52259.png';
import darkIE00B52MJD48 from './proxied/dark/IE00B52MJD48.png';
import darkIE00B53HP851 from './proxied/dark/IE00B53HP851.png';
import darkIE00B53L3W79 from './proxied/dark/IE00B53L3W79.png';
import darkIE00B53L4350 from './proxied/dark/IE00B53L4350.png';
import darkIE00B53SZB19 from './proxied/dark/IE00B53SZB19.png';
import darkIE00BJZ2DD79 from './proxied/dark/IE00BJZ2DD79.png';
import darkIE00BTJRMP35 from './proxied/dark/IE00BTJRMP35.png';
import darkLU0322250985 from './proxied/dark/LU0322250985.png';
import darkLU1681044720 from './proxied/dark/LU1681044720.png';
import lightDE000A0D8Q23 from './proxied/light/DE000A0D8Q23.png';
import lightDE000LUSDAX6 from './proxied/light/DE000LUSDAX6.png';
import lightIE00B4L5Y983 from './proxied/light/IE00B4L5Y983.png';
import lightIE00B5BMR087 from './proxied/light/IE00B5BMR087.png';
import lightIE00B6R52259 from './proxied/light/IE00B6R52259.png';
import lightIE00B52MJD48 from './proxied/light/IE00B52MJD48.png';
import lightIE00B53HP851 from './proxied/light/IE00B53HP851.png';
import lightIE00B53L3W79 from './proxied/light/IE00B53L3W79.png';
import lightIE00B53L4350 from './proxied/light/IE00B53L4350.png';
import lightIE00B53SZB19 from './proxied/light/IE00B53SZB19.png';
import lightIE00BJZ2DD79 from './proxied/light/IE00BJZ2DD79.png';
import lightIE00BTJRMP35 from './proxied/light/IE00BTJRMP35.png';
import lightLU0322250985 from './proxied/light/LU0322250985.png';
import lightLU1681044720 from './proxied/light/LU1681044720.png';

/** Indices, each represented by a security that follows it, because only securities have prices. */
export const proxiedIndices = [
  {
    short_name: 'S&P 500',
    symbol: 'IE00B5BMR087',
    ticker: 'SPX',
    logo: lightIE00B5BMR087,
    logo_dark: darkIE00B5BMR087,
  },
  {
    short_name: 'MSCI World',
    symbol: 'IE00B4L5Y983',
    ticker: '',
    logo: lightIE00B4L5Y983,
    logo_dark: darkIE00B4L5Y983,
  },
  {
    short_name: 'NASDAQ 100',
    symbol: 'IE00B53SZB19',
    ticker: 'NDX',
    logo: lightIE00B53SZB19,
    logo_dark: darkIE00B53SZB19,
  },
  {
    short_name: 'Dow Jones Industrial Average',
    symbol: 'IE00B53L4350',
    ticker: 'INDU',
    logo: lightIE00B53L4350,
    logo_dark: darkIE00B53L4350,
  },
  {
    short_name: 'EURO STOXX 50',
    symbol: 'IE00B53L3W79',
    ticker: 'SX5E',
    logo: lightIE00B53L3W79,
    logo_dark: darkIE00B53L3W79,
  },
  {
    short_name: 'L&S DAX',
    symbol: 'DE000LUSDAX6',
    ticker: 'LUSDAX',
    logo: lightDE000LUSDAX6,
    logo_dark: darkDE000LUSDAX6,
  },
  {
    short_name: 'FTSE 100',
    symbol: 'IE00B53HP851',
    ticker: 'UKX',
    logo: lightIE00B53HP851,
    logo_dark: darkIE00B53HP851,
  },
  {
    short_name: 'MSCI ACWI',
    symbol: 'IE00B6R52259',
    ticker: '',
    logo: lightIE00B6R52259,
    logo_dark: darkIE00B6R52259,
  },
  {
    short_name: 'MSCI Emerging Markets',
    symbol: 'IE00BTJRMP35',
    ticker: '',
    logo: lightIE00BTJRMP35,
    logo_dark: darkIE00BTJRMP35,
  },
  {
    short_name: 'Russell 2000',
    symbol: 'IE00BJZ2DD79',
    ticker: 'RTY',
    logo: lightIE00BJZ2DD79,
    logo_dark: darkIE00BJZ2DD79,
  },
  {
    short_name: 'Nikkei 225',
    symbol: 'IE00B52MJD48',
    ticker: 'NKY',
    logo: lightIE00B52MJD48,
    logo_dark: darkIE00B52MJD48,
  },
  {
    short_name: 'CAC 40',
    symbol: 'LU0322250985',
    ticker: 'CAC',
    logo: lightLU0322250985,
    logo_dark: darkLU0322250985,
  },
  {
    short_name: 'SMI',
    symbol: 'LU1681044720',
    ticker: 'SMI',
    logo: lightLU1681044720,
    logo_dark: darkLU1681044720,
  },
  {
    short_name: 'ATX',
    symbol: 'DE000A0D8Q23',
    ticker: 'ATX',
    logo: lightDE000A0D8Q23,
    logo_dark: darkDE000A0D8Q23,
  },
].map((index) => ({ ...index, category: InstrumentCategoryEnum.INDEX }));

/**
 * Returns the matching indices. The list is empty while the server is searching, so that the rows
 * don't move.
 */
export const getProxiedBySearch = (search: string, loading: boolean) =>
  loading
    ? []
    : proxiedIndices.filter(({ short_name, ticker }) =>
        [short_name, ticker].some((text) => text && isIncludeString(text, search)),
      );
