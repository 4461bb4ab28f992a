import {
  FORECASTING_QUERY_VARIABLES,
  useInstrumentDetails,
  useKnownInstrument,
  useRatingUp,
} from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { LoadFailed } from '../../components/LoadFailed';
import { Page } from '../../controls/Page';
import { useIsDrawing } from '../../hooks/use-is-drawing';
import { makeScreen } from '../../navigation/make-screen';
import type { ROUTE } from '../../navigation/route';
import { ScreenFailed } from '../../navigation/ScreenFailed';
import { useCurrency } from '../../store/selectors/settings';
import { TEST_IDS } from '../../test-ids';
import { InstrumentDetailsSkeleton } from './InstrumentDetailsSkeleton';
import { getOwnCurrency } from './quotation';
import { SecurityDetailsActionsMenu } from './SecurityDetailsActionsMenu';
import { TabsSkeleton } from './TabsSkeleton';
import { TabView } from './TabView';
import { useFreedMemory } from './use-freed-memory';
import { useInstrumentDetailsHeader } from './use-instrument-details-header';
import { useInstrumentViewTracker } from './use-instrument-view-tracker';
import { useRenewedInstrument } from './use-renewed-instrument';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.INSTRUMENT.DETAILS]: { symbol: string };
  }
}

const InstrumentDetails = ({ symbol }: { symbol: string }) => {
  const { t, i18n } = useTranslation();
  const currency = useCurrency();
  const { error, initialLoading, refetch, ...answer } = useInstrumentDetails({
    variables: {
      currency,
      symbol,
      lang: i18n.language,
      useFallback: false,
      dividend_type: FORECASTING_QUERY_VARIABLES,
    },
  });
  const isDrawing = useIsDrawing(initialLoading);
  const details = isDrawing ? undefined : answer.details;
  useRenewedInstrument(symbol);
  useFreedMemory();
  useRatingUp(details);
  useInstrumentViewTracker(symbol, currency, getOwnCurrency(answer.details?.fundamentals));
  const known = useKnownInstrument(symbol, currency);
  const isKnownLater = useIsDrawing(!known);

  const isMissing = !details && !isDrawing;
  // The name and price can be cached even if the request fails.
  const Failure = known ? LoadFailed : ScreenFailed;
  const failure = isMissing && error && <Failure onRetry={() => refetch()} />;
  const isNotFound = isMissing && !error;
  // Shows the cached data of a list that the user comes from, until the details are loaded.
  const instrument = details ?? (isNotFound || isKnownLater ? undefined : known);
  const { header, makeScrollTrans } = useInstrumentDetailsHeader(symbol, instrument);

  return (
    <Page hasNavigation testID={details ? TEST_IDS.SCREENS.SECURITY_DETAILS_SCREEN : undefined}>
      {header}
      {instrument && (
        <TabView
          instrument={instrument}
          makeScrollTrans={makeScrollTrans}
          substitute={!details && (failure || <TabsSkeleton />)}
        />
      )}
      {details && <SecurityDetailsActionsMenu instrument={details} />}
      {!instrument && failure}
      {!instrument && isDrawing && <InstrumentDetailsSkeleton symbol={symbol} />}
      {isNotFound && (
        <Typography.Headline size="medium" style={styles.notFound}>
          {t('instrument:security_not_found')}
        </Typography.Headline>
      )}
    </Page>
  );
};

/** The page of an instrument. Guests can open it as well. */
export const InstrumentDetailsScreen = makeScreen(InstrumentDetails, {
  safeAreaProps: { skip: true },
});

const styles = RStyleSheet.create({ notFound: { marginTop: 35, marginHorizontal: 16 } });
