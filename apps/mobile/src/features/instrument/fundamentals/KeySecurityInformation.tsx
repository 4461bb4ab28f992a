import { type InstrumentDetails, is } from '@korvane/instruments';
import { IS_ANDROID } from '@korvane/platform';
import { Fields } from '../Fields';

type Props = Pick<InstrumentDetails, 'category' | 'symbol' | 'ticker'>;

/** By which names markets know the instrument. */
export const KeySecurityInformation = ({ category, symbol, ticker }: Props) => {
  const isCrypto = is.crypto(category);
  const fields = [
    { id: 'symbol', title: isCrypto ? 'SYMBOL' : 'ISIN', value: symbol },
    // That of a crypto currency is its symbol.
    { id: 'ticker', title: 'Ticker', value: isCrypto ? undefined : ticker },
  ].filter(({ value }) => value);
  return <Fields fields={fields.map((field) => ({ ...field, allowCopy: !IS_ANDROID }))} />;
};
