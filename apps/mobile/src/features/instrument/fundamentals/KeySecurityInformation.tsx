import { type InstrumentDetails, is } from '@korvane/instruments';
import { IS_ANDROID } from '@korvane/platform';
import { Fields } from '../Fields';

type Props = Pick<InstrumentDetails, 'category' | 'symbol' | 'ticker'>;

/** Shows the ISIN and the ticker of an instrument. */
export const KeySecurityInformation = ({ category, symbol, ticker }: Props) => {
  const isCrypto = is.crypto(category);
  const fields = [
    { id: 'symbol', title: isCrypto ? 'SYMBOL' : 'ISIN', value: symbol },
    // Crypto currencies have no ticker besides their symbol.
    { id: 'ticker', title: 'Ticker', value: isCrypto ? undefined : ticker },
  ].filter(({ value }) => value);
  return <Fields fields={fields.map((field) => ({ ...field, allowCopy: !IS_ANDROID }))} />;
};
