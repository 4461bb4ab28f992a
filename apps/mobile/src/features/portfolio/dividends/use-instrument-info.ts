import { getInstrumentName } from '@korvane/instruments';
import { getDashboard } from '@korvane/portfolio';
import { isEqual } from 'es-toolkit/predicate';
import { useSelector } from 'react-redux';
import type { InstrumentInfo } from '../../../components/dividends/chart-group';
import { getDividendsColors, getInstrumentColor } from '../../../components/dividends/colors';
import type { RootState } from '../../../store';
import type { GetInstrumentInfo } from './to-dividends-chart-data';

/** Names, logos and colours of what pays a portfolio its dividends, or did so before it was sold. */
export const useInstrumentInfo = (
  uuid: string,
  dividends: readonly { isin: string }[],
): GetInstrumentInfo => {
  // Prices change the positions all the time, but none of this.
  const infos = useSelector((state: RootState) => readInfos(state, uuid), isEqual);
  const colors = getDividendsColors(dividends);
  return (isin) => ({
    ...(infos[isin] ?? { name: isin, logo: '', logo_dark: '' }),
    color: getInstrumentColor(colors, isin),
  });
};

const readInfos = (state: RootState, uuid: string): Record<string, InstrumentInfo> => {
  const { positions, sold } = getDashboard(state, uuid);
  // What is still held comes last, so that it counts.
  return Object.fromEntries(
    [...sold.total, ...positions].map(({ instrument, isin, logo, logo_dark, title }) => [
      isin,
      {
        name: getInstrumentName(instrument, title || isin),
        logo: logo || instrument?.logo || '',
        logo_dark: logo_dark || instrument?.logo_dark || '',
      },
    ]),
  );
};
