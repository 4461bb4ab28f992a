import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { SearchResult } from '../../../../components/search/SearchList';
import type { PostInstrument } from '../../post-form';

export const MAX_SECURITIES = 10;

/** With one more. Where there are too many, the one that was chosen first gives way. */
export const addInstrument = (chosen: PostInstrument[], added: PostInstrument) => {
  if (chosen.some(({ symbol }) => symbol === added.symbol)) return chosen;
  return [...chosen, added].slice(-MAX_SECURITIES);
};

/** What is being chosen; the post learns of it when the choice is done. */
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

/** A result carries more, and not every kind of it all of this. */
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
