import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { SearchResult } from '../../../../components/search/SearchList';
import type { PostInstrument } from '../../post-form';

export const MAX_SECURITIES = 10;

/** Adds an instrument. Beyond the limit, the one that was selected first is dropped. */
export const addInstrument = (chosen: PostInstrument[], added: PostInstrument) => {
  if (chosen.some(({ symbol }) => symbol === added.symbol)) return chosen;
  return [...chosen, added].slice(-MAX_SECURITIES);
};

/** The current selection. The post changes only when the selection is confirmed. */
export const useHandleSearchSelect = (initial: PostInstrument[]) => {
  const [instruments, setInstruments] = useState(initial);
  return {
    instruments,
    handleSelectSearch(found: SearchResult, setSearch?: (text: string) => void) {
      setInstruments((chosen) => addInstrument(chosen, toPostInstrument(found)));
      setSearch?.('');
      Keyboard.dismiss();
    },
    removeSecurity: (removed: string) =>
      setInstruments((chosen) => chosen.filter(({ symbol }) => symbol !== removed)),
  };
};

/** Picks the fields that a post needs. Not every kind of search result has all of them. */
const toPostInstrument = (found: SearchResult): PostInstrument => {
  const { category, logo, logo_dark, name, short_name, symbol, ticker } = found;
  const asText = (value: unknown) => (typeof value === 'string' ? value : '');
  return {
    category: category as PostInstrument['category'],
    logo: asText(logo),
    logo_dark: asText(logo_dark),
    name: asText(name),
    short_name: asText(short_name),
    symbol,
    ticker: asText(ticker),
  };
};
