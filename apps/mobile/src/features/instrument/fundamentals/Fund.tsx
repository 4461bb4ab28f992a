/*
 * Shows what a fund consists of, with one component for each kind of fund. Both pass the
 * breakdowns of their hook to FundBreakdowns; ETF also lists fields above them and needs the
 * language and the symbol for its hook.
 */
import {
  type InstrumentDetails,
  useEtfBreakdown,
  useMutualFundBreakdown,
} from '@korvane/instruments';
import { FundBreakdowns } from '../breakdown/FundBreakdowns';
import { Fields } from '../Fields';

type Props = Pick<InstrumentDetails, 'fundamentals'>;

export const ETF = ({
  fundamentals,
  language,
  symbol,
}: Props & { language: string; symbol: string }) => {
  const { data } = useEtfBreakdown({ fundamentals, language, symbol });
  return (
    <>
      <Fields fields={data.fieldsOrdered} />
      <FundBreakdowns breakdowns={data.breakdowns} />
    </>
  );
};

export const MutualFund = ({ fundamentals }: Props) => {
  const { data } = useMutualFundBreakdown({ fundamentals });
  return <FundBreakdowns breakdowns={data.breakdowns} />;
};
