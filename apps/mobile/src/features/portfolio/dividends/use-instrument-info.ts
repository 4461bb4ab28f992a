import { getInstrumentName } from '@korvane/instruments';
import { getDashboard } from '@korvane/portfolio';
import { isEqual } from 'es-toolkit/predicate';
import { useSelector } from 'react-redux';
import type { InstrumentInfo } from '../../../components/dividends/chart-group';
import { getDividendsColors, getInstrumentColor } from '../../../components/dividends/colors';
import type { RootState } from '../../../store';
import type { GetInstrumentInfo } from './to-dividends-chart-data';

/** Returns the name, logo and color of each instrument with dividends, including sold ones. */
export const useInstrumentInfo = (
  uuid: string,
  dividends: readonly { isin: string }[],
): GetInstrumentInfo => {
  // New prices change the positions often, but not these values.
  const infos = useSelector((state: RootState) => readInfos(state, uuid), isEqual);
  const colors = getDividendsColors(dividends);
  return (isin) => ({
    ...(infos[isin] ?? { name: isin, logo: '', logo_dark: '' }),
    color: getInstrumentColor(colors, isin),
  });
};

const readInfos = (state: RootState, uuid: string): Record<string, InstrumentInfo> => {
  const { positions, sold } = getDashboard(state, uuid);
  // Held positions come last, so that they overwrite sold ones.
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
