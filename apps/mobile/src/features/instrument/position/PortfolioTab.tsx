/*
 * Turns the calculated figures of a position into a grid of labeled values, below a header that
 * leads to the transactions. The figures arrive with their titles and, apart from the gains, as
 * formatted texts; a figure that is missing leaves no gap, as its cell isn't rendered. Gains go
 * through `Return`, which formats and colors them here.
 */
import type { InstrumentDetails } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { CollapsibleScrollView } from '../../../controls/TabView/CollapsibleScrollView';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { CurrentTotalView } from './CurrentTotalView';
import { Labeled } from './Labeled';
import { Return } from './Return';
import type { PortfolioPosition } from './use-portfolio-position';
import { useShownPortfolio } from './use-shown-portfolio';

const { PORTFOLIO_TAB } = TEST_IDS.SECURITY_DETAILS;

type Props = {
  instrument: InstrumentDetails;
  data: PortfolioPosition;
  index: number;
  style?: StyleProp<ViewStyle>;
};

/** Shows the user's position in the instrument, added up over all portfolios. */
export const PortfolioTab = ({ instrument, data, index, style }: Props) => {
  const { t } = useTranslation();
  const { push } = useNavigation();
  const currency = useCurrency();
  const { dividends, performance } = data;
  const { allTimeReturn, currentPrice, realizedReturn, totalReturn, units } = performance;
  // Common to the three returns. It is spread first, so the props after it win.
  const colored = { currency, withColorIndication: true, withIcon: true };

  // Passes the instrument's fields and the splits side by side, the form that the screen of the
  // transactions expects. Without splits it gets an empty list.
  const showTransactions = () =>
    push(ROUTE.SHARED_ROUTES.INSTRUMENT.TRANSACTIONS, {
      ...instrument,
      splits: performance.splits ?? [],
    });

  // The hook inside the JSX runs in every render, so the order of hooks stays fixed. A realized
  // return of 0 appears as a dash, while the total return shows 0 without a sign and has no
  // percentage. The plain figures at the end are hidden as sensitive, except for `yocTtm`, a ratio
  // that reveals no amount. Their test ids also serve as keys and therefore must differ. Missing
  // units become an empty text, for which `CurrentTotalView` leaves out the tag.
  return (
    <PortfolioContextProviderMobile uuid={useShownPortfolio()}>
      <CollapsibleScrollView index={index} style={style}>
        <View style={styles.header}>
          <Typography.Headline headingLevel={2} size="large">
            {t('dashboard:portfolio')}
          </Typography.Headline>
          <Button
            color="link"
            onPress={showTransactions}
            testID={PORTFOLIO_TAB.SHOW_TRANSACTIONS}
            type="plaintext"
          >
            {t('dashboard:show_transactions')}
          </Button>
        </View>
        <View style={styles.grid}>
          {currentPrice && (
            <Labeled title={currentPrice.title}>
              <CurrentTotalView amount={currentPrice.value} units={units?.value ?? ''} />
            </Labeled>
          )}
          {allTimeReturn && (
            <Labeled {...getTexts(allTimeReturn)} testID={PORTFOLIO_TAB.PRICE_GAIN}>
              <Return {...colored} {...getReturn(allTimeReturn)} />
            </Labeled>
          )}
          {realizedReturn && (
            <Labeled {...getTexts(realizedReturn)} testID={PORTFOLIO_TAB.REALIZED_GAIN}>
              {realizedReturn.absolute ? (
                <Return {...colored} {...getReturn(realizedReturn)} />
              ) : (
                NOTHING
              )}
            </Labeled>
          )}
          {totalReturn && (
            <Labeled {...getTexts(totalReturn)} testID={PORTFOLIO_TAB.TOTAL_RETURN}>
              <Return {...colored} absolute={totalReturn.absolute} signDisplay="exceptZero" />
            </Labeled>
          )}
          {[
            { figure: performance.buyIn, testID: PORTFOLIO_TAB.INVESTED },
            { figure: performance.averageBuyIn, testID: PORTFOLIO_TAB.BUY_IN },
            { figure: performance.taxes, testID: PORTFOLIO_TAB.TAXES },
            { figure: performance.costs, testID: PORTFOLIO_TAB.COSTS },
            { figure: dividends.total, testID: PORTFOLIO_TAB.TOTAL_DIVIDENDS_RECIEVED },
            { figure: dividends.yocTtm, testID: PORTFOLIO_TAB.YOC_TTM, isRatio: true },
          ].map(
            ({ figure, isRatio = false, testID }) =>
              figure && (
                <Labeled {...getTexts(figure)} key={testID} sensitive={!isRatio} testID={testID}>
                  {figure.value}
                </Labeled>
              ),
          )}
        </View>
      </CollapsibleScrollView>
    </PortfolioContextProviderMobile>
  );
};

/**
 * Being a string, it gets the same numeric typography from `Labeled` as the other values.
 */
const NOTHING = '-';

/**
 * Picks the two texts, so that spreading a figure doesn't hand its numbers to `Labeled` as props.
 */
const getTexts = ({ title, info }: { title: string; info?: string }) => ({ title, info });
/**
 * Keeps the title and the info away from `Return`, which passes the props it doesn't know on to
 * the formatter.
 */
const getReturn = ({ absolute, relative }: { absolute: number; relative: number }) => ({
  absolute,
  relative,
});

/**
 * The cells take 49% each, so `space-between` puts them at both edges and the rest between them.
 */
const styles = RStyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 20,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
