import type { ResultOf } from '@graphql-typed-document-node/core';
import type GET_INSTRUMENT from '@korvane/gql/src/generated/documents/GET_INSTRUMENT_DETAILS_QUERY';
import { getInstrumentName } from '@korvane/instruments';
import { formatNumberToParts } from '@korvane/utils';
import { IS_API_LOCAL } from '../utils/config';
import { create } from './elements';
import type { Look } from './look';
import { createPicture } from './person';
import type { Preview } from './preview';
import { createPlainText } from './rich-text';

type Instrument = NonNullable<ResultOf<typeof GET_INSTRUMENT>['details']>;

export const describeInstrument = (
  instrument: Instrument | null | undefined,
  look: Look,
): Preview | undefined => {
  if (!instrument) return undefined;
  const { logo, logo_dark, ticker } = instrument;
  const price = createPrice(instrument, look);
  return {
    kind: 'instrument',
    content: [
      create(
        'div',
        { className: 'title' },
        createPicture((look.isDark && logo_dark) || logo),
        create('div', {}, create('h1', {}, getInstrumentName(instrument)), create('p', {}, ticker)),
      ),
      price || create('i', { className: 'price' }),
      create('div', { className: 'chart' }),
      IS_API_LOCAL && create('small', {}, look.t('instrument:simulated_prices')),
      // For signed-in users, the screen may have an advertisement above this, of unknown height.
      ...(price && !look.token ? createAbout(instrument, look) : []),
    ],
  };
};

/** Not for bonds, whose price is a percentage that the screen calculates. */
const createPrice = ({ fundamentals, lastValue }: Instrument, { locale }: Look) => {
  if (!lastValue?.value || (fundamentals && 'base_currency' in fundamentals)) return undefined;
  const { currency, value } = lastValue;
  const parts = formatNumberToParts(Number(value), { currency, locale });
  const texts = parts.map(({ type, value: part }, index) => {
    const isAhead = index === 0 && part.length === 1;
    return create('span', { className: isAhead ? `first ${type}` : type }, part);
  });
  return create('div', { className: 'price' }, create('div', {}, ...texts));
};

/** The description, below the space of the buttons and the tabs. */
const createAbout = ({ fundamentals }: Instrument, { t }: Look) => {
  const description = fundamentals && 'description' in fundamentals && fundamentals.description;
  return [
    create('div', { className: 'tabs' }),
    description && create('h2', {}, t('shared:information')),
    description && create('div', { className: 'about' }, ...createPlainText(description)),
  ];
};
