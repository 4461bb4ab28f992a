import { is } from '@korvane/instruments';
import type { AllocationPosition } from '@korvane/portfolio';
import { useInstrument } from '../../../components/Instrument/use-instrument';
import { useRedirect } from '../../../components/Instrument/use-redirect';
import { AnalyticsRatio, type Highlighting } from './AnalyticsRatio';

type Props = Highlighting & { item: AllocationPosition; index: number };

/** A row for a position; a press opens its instrument. */
export const AnalyticsSecurityRatio = ({ item, ...props }: Props) => {
  const { category, isin, ratio, returns } = item;
  const { logo, name } = useInstrument(item);
  const open = useRedirect(isin, category);
  return (
    <AnalyticsRatio
      {...props}
      logoSrc={logo ?? null}
      name={name}
      onPress={is.custom(category) ? undefined : open}
      ratio={ratio}
      returns={returns}
    />
  );
};
