/*
 * Shows the state of a portfolio's analysis and, once it is completed, its scores. Two sources are
 * combined: the polled query for the last analysis, and the request for a new one. From them the
 * component derives a few flags, which set the title in the header and then choose one view
 * through a chain of early returns. The order of these returns matters, since later ones rely on
 * the earlier cases being ruled out.
 */
import { type TextKey, useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { dayjs, formatDate, type Nullish } from '@korvane/utils';
import { useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from '../../../components/ActivityIndicator';
import { Page } from '../../../controls/Page';
import { SvgContainer } from '../../../controls/SvgContainer';
import { ErrorFallback } from '../../../navigation/ErrorFallback';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { ScreenFailed } from '../../../navigation/ScreenFailed';
import { navigate } from '../../../navigation/service';
import { useNavigation } from '../../../navigation/use-navigation';
import { AnalysesUsed } from './AnalysesUsed';
import { Mark } from './Mark';
import { useCreatePortfolioAnalysis, usePortfolioAnalysis } from './use-portfolio-analysis';

const { PORTFOLIO_ANALYSIS } = ROUTE;

/**
 * An analysis that takes 10 seconds is asked for about 20 times.
 */
const POLL_INTERVAL_MS = 500;

/** The scores of an analysis; each opens its explanation. */
const Overview = ({ uuid }: { uuid: string }) => {
  const styles = useStyles();
  const { t, i18n } = useTranslation();
  const { setOptions } = useNavigation();
  const { data, error, isCompleted, loading, refetch, startPolling, stopPolling } =
    usePortfolioAnalysis(uuid);
  const { createAnalysis, forgetRequest, request } = useCreatePortfolioAnalysis(uuid);
  // The cleanup stops polling when `loading` changes and when the screen unmounts. Without it, the
  // query would go on after the analysis is finished or the screen is closed.
  useEffect(() => {
    if (loading) startPolling(POLL_INTERVAL_MS);
    return stopPolling;
  }, [loading, startPolling, stopPolling]);

  // Any request, running or failed, hides the previous analysis, so that old scores aren't taken
  // for the new ones.
  const isShown = isCompleted && !request;
  const created = isShown && data?.created_at;
  // Calendar days are compared, not hours: an analysis from 23:50 is no longer of today at 00:10.
  // Without a date, as while waiting, the title says today.
  const isOfToday = !created || dayjs(created).isSame(dayjs(), 'day');
  const date = isOfToday ? t('tools:today') : formatDate(created, 'date', i18n.language);
  // `loading` counts only without a request. A refused or failed request thus gets to its own view
  // below instead of an endless indicator.
  const isAwaited = request === 'running' || (loading && !request);
  const title =
    isShown || isAwaited
      ? t('portfolio_analysis:overview_title', { date })
      : t('portfolio_analysis:banner_header').trim();
  // A layout effect sets the title before the screen is painted, so the header doesn't show an
  // outdated one first.
  useLayoutEffect(() => setOptions({ title }), [setOptions, title]);

  if (isAwaited) {
    return (
      <Page hasPadding style={styles.page}>
        <ActivityIndicator active />
      </Page>
    );
  }
  // Forgetting the refused request brings back the last analysis. The button is therefore offered
  // only if there is a completed one to return to.
  if (request === 'refused') {
    return (
      <ErrorFallback
        buttonText={t('portfolio_analysis:overview_show_last')}
        onReload={forgetRequest}
        text={t('portfolio_analysis:limit_reached_description')}
        withReload={isCompleted}
      />
    );
  }
  // A query error is retried by fetching again, which doesn't request another analysis. It comes
  // before the scores, so it also replaces a completed analysis.
  if (error && !request) return <ScreenFailed onRetry={() => refetch()} />;
  // What is left is a request that failed without being refused, or a query that ended without a
  // completed analysis. Here a retry requests a new one.
  if (!isShown) {
    return (
      <ErrorFallback
        onReload={createAnalysis}
        text={t('portfolio_analysis:analysis_error').trim()}
      />
    );
  }
  const { allocation, fees, macro_economic_factors, overview, recommendations, risk } =
    data?.analysis ?? {};
  // Called while rendering, this only returns the press handler. The `uuid` is enough, as the
  // detail screen reads the analysis itself.
  const open = (screen: DetailScreen) => () =>
    navigate(PORTFOLIO_ANALYSIS.stack, { screen, params: { uuid } });
  // A part that is missing still gets its tile, with an empty bar.
  const tiles: [title: TextKey, part: { score: number } | Nullish, screen: DetailScreen][] = [
    ['portfolio_analysis:diversification_title', allocation, PORTFOLIO_ANALYSIS.DIVERSIFICATION],
    ['portfolio_analysis:risk_title', risk, PORTFOLIO_ANALYSIS.RISKS],
    ['portfolio_analysis:fees_title', fees, PORTFOLIO_ANALYSIS.FEES],
    [
      'portfolio_analysis:macro_factors_title',
      macro_economic_factors,
      PORTFOLIO_ANALYSIS.MACRO_FACTORS,
    ],
  ];
  // The overall score is out of 100, whereas the tiles use the default of 10. The row for
  // recommendations appears only if there is at least one.
  return (
    <Page hasPadding style={styles.page} type={Page.TYPES.SCROLL}>
      <Mark
        most={100}
        score={overview?.score}
        size="hero"
        title={t('portfolio_analysis:recommendations_indicator_score_title')}
      />
      <AnalysesUsed />
      {recommendations && recommendations.length > 0 && (
        <Touchable
          accessibilityRole="button"
          onPress={open(PORTFOLIO_ANALYSIS.RECOMMENDATIONS)}
          style={[styles.box, styles.recommendations]}
        >
          <Typography.Headline size="medium" style={styles.title}>
            {t('portfolio_analysis:recommendations_title')}
          </Typography.Headline>
          <Typography.Numeric size="medium">{String(recommendations.length)}</Typography.Numeric>
          <SvgContainer>
            <ChevronRightOutlined />
          </SvgContainer>
        </Touchable>
      )}
      <View style={styles.tiles}>
        {tiles.map(([title, part, screen]) => (
          <Touchable
            accessibilityRole="button"
            activeOpacity={1}
            key={screen}
            onPress={open(screen)}
            style={[styles.box, styles.tile]}
          >
            <Mark score={part?.score} title={t(title)} />
          </Touchable>
        ))}
      </View>
    </Page>
  );
};

/**
 * `Exclude` ignores a literal that matches nothing. If the value of the stack's or the overview's
 * route changes, it must change here too, or that route would pass as a detail screen.
 */
type DetailScreen = Exclude<
  (typeof PORTFOLIO_ANALYSIS)[keyof typeof PORTFOLIO_ANALYSIS],
  'PORTFOLIO_ANALYSIS' | 'PORTFOLIO_ANALYSIS_OVERVIEW'
>;

export const PortfolioAnalysisOverview = makeScreen(Overview);

/**
 * Two tiles of 45% and the gap fit in a row and a third doesn't, so the four tiles form two rows
 * and grow to fill them.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  page: { paddingTop: 16 },
  box: { padding: 16, borderWidth: 1, borderColor: palette.switcherBorder, borderRadius: 8 },
  recommendations: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 32 },
  title: { flex: 1 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 16 },
  tile: { flexBasis: '45%', flexGrow: 1, justifyContent: 'flex-end', minHeight: 120 },
}));
