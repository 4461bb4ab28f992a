import type { FundShare } from '@korvane/instruments';
import { RStyleSheet } from '@korvane/ui-kit';
import { SecurityBreakdownTypes } from './breakdowns';
import { SecurityBreakdown } from './SecurityBreakdown';

type Part = { value: readonly FundShare[] };
type Props = { breakdowns: Record<'holdings' | 'regions' | 'sectors', Part> };

/** Shows the sectors, countries and largest holdings of a fund, as far as they are known. */
export const FundBreakdowns = ({ breakdowns: { holdings, regions, sectors } }: Props) =>
  [
    { type: SecurityBreakdownTypes.sectors, list: sectors.value },
    { type: SecurityBreakdownTypes.countries, list: regions.value },
    { type: SecurityBreakdownTypes.holdings, list: holdings.value },
  ].map(
    ({ type, list }) =>
      list.length > 0 && (
        <SecurityBreakdown key={type} list={list} style={styles.part} type={type} />
      ),
  );

const styles = RStyleSheet.create({ part: { marginBottom: 24 } });
