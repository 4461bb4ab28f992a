import { useFinancials } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { Fields } from '../Fields';
import { PerformancePeriods } from './PerformancePeriods';
import { Supply } from './Supply';

type Props = Parameters<typeof useFinancials>[0] & {
  /** Whether the opening and closing prices are loading. Placeholders are shown for them. */
  arePricesComing: boolean;
};

const GAP_WIDTH = 15;
/** Gives an empty field the height of a text. */
const BLANK = '\u00a0';

/** Shows the key figures, which depend on the kind of instrument. */
export const Financials = ({ arePricesComing, ...props }: Props) => {
  const { t } = useTranslation();
  const { cryptoFields, fields, prices, spans, supplies } = useFinancials({
    ...props,
    barGap: GAP_WIDTH,
  });
  const comingPrices = (['open', 'close'] as const).map((id) => ({
    id,
    title: t(`instrument:${id}`),
    value: BLANK,
  }));
  const baseFields = [
    ...(prices.length === 0 && arePricesComing ? comingPrices : prices),
    ...fields,
  ];
  if (cryptoFields.length + baseFields.length === 0 && !spans && !supplies) return null;
  return (
    <>
      <Typography.Headline headingLevel={2} size="large" style={styles.title}>
        {t('instrument:financials')}
      </Typography.Headline>
      <Fields columns={3} fields={cryptoFields} />
      {spans && <PerformancePeriods gapWidth={GAP_WIDTH} spans={spans} />}
      {supplies && <Supply supplies={supplies} />}
      <Fields fields={baseFields} />
    </>
  );
};

const styles = RStyleSheet.create({ title: { marginBottom: 14 } });
