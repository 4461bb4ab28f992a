import { useInstrumentDividendsKpis } from '@korvane/dividends';
import { fundamentalsIs, type InstrumentDetails } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { DividendsOverview } from '../../../components/dividends/DividendsOverview';
import { CollapsibleScrollView } from '../../../controls/TabView/CollapsibleScrollView';
import { TEXTS_APART } from '../../../controls/texts-apart';
import { usePriceSubscriptionWithFocused } from '../../../hooks/use-price-subscription-with-focused';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { Section } from '../Section';
import { getInstrumentDividends } from './dividends-of';
import { InstrumentDividendsGrowth } from './InstrumentDividendsGrowth';
import { InstrumentDividendsKpis } from './InstrumentDividendsKpis';
import { InstrumentDividendsLastPayoutDate } from './InstrumentDividendsLastPayoutDate';

type Props = { instrument: InstrumentDetails; index: number; style?: StyleProp<ViewStyle> };

/** Shows the dividends of an instrument. */
export const DividendsTab = memo(({ instrument, index, style }: Props) => {
  const { t } = useTranslation();
  const { push } = useNavigation();
  const dividends = getInstrumentDividends(instrument);
  const { symbol } = instrument;
  return (
    <CollapsibleScrollView index={index} style={style}>
      <View {...TEXTS_APART} testID={TEST_IDS.DIVIDENDS.SECTION}>
        {instrument.dividend_frequency ? (
          <DividendPerformance instrument={instrument} />
        ) : (
          <InstrumentDividendsLastPayoutDate dividends={dividends} />
        )}
        <Section
          actions={
            <Button
              color="link"
              onPress={() => push(ROUTE.SHARED_ROUTES.INSTRUMENT.DIVIDENDS, { symbol })}
              testID={TEST_IDS.DIVIDENDS.BUTTON}
              type="plaintext"
            >
              {t('shared:show_all')}
            </Button>
          }
          headerStyle={{ marginBottom: 0 }}
          title={t('instrument:dividends')}
        >
          <DividendsOverview dividends={dividends} />
        </Section>
      </View>
    </CollapsibleScrollView>
  );
});

/** Subscribes to the price, because the yield depends on it. */
const DividendPerformance = ({ instrument }: { instrument: InstrumentDetails }) => {
  const currency = useCurrency();
  const price = usePriceSubscriptionWithFocused({
    currency,
    isin: instrument.symbol,
    value: instrument.lastValue?.value ?? 0,
  });
  const { dividend_frequency, fundamentals: facts } = instrument;
  const fundamentals = {
    dividends: getInstrumentDividends(instrument),
    earnings_per_share: fundamentalsIs.stock(facts) ? facts.earnings_per_share : null,
  };
  const { fields, growth } = useInstrumentDividendsKpis(
    { dividend_frequency, fundamentals },
    price,
    currency,
  );
  return (
    <>
      <InstrumentDividendsKpis fields={fields} />
      <InstrumentDividendsGrowth growth={growth} />
    </>
  );
};
