import { UNNAMED_SHARE } from '@korvane/instruments';
import { getCountryEmojiByName, getCountryISO3byName } from '@korvane/settings/countries';
import type { TextKey, Translate } from '@korvane/translations';
import { Logger } from '@korvane/utils';
import type { ReactNode } from 'react';
import { Sector } from './Sector';

/** The breakdowns of a fund. */
export const SecurityBreakdownTypes = { countries: 0, holdings: 1, sectors: 2 } as const;
export type SecurityBreakdownTypes =
  (typeof SecurityBreakdownTypes)[keyof typeof SecurityBreakdownTypes];

const FALLBACK_FLAG = '🏳️';

const getCountryName = (name: string, t: Translate) => {
  try {
    const code = getCountryISO3byName(name);
    const unknown = name === UNNAMED_SHARE ? t('tools:other') : name;
    return `${getCountryEmojiByName(name)} ${code ? t(`countries:${code}`) : unknown}`;
  } catch {
    Logger.warn(`Unexpected error when rendering region or security, region is: ${name}`);
    return `${FALLBACK_FLAG} ${name}`;
  }
};

type Breakdown = {
  title: TextKey;
  /** Returns the text or element to show for a name. */
  render: (name: string, t: Translate) => ReactNode;
};

export const BREAKDOWNS: Record<SecurityBreakdownTypes, Breakdown> = {
  [SecurityBreakdownTypes.countries]: { title: 'instrument:regions', render: getCountryName },
  [SecurityBreakdownTypes.holdings]: { title: 'instrument:top_holdings', render: (name) => name },
  [SecurityBreakdownTypes.sectors]: {
    title: 'instrument:sectors',
    render: (name) => <Sector title={name} />,
  },
};
